#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;
class IEventPerkSelectionMenuUIService;
class IPerkSelectionService;
class IWeekdayEventMenuModel;
class IWeekdayEventRewardStaticModel;
class IWeekdayEventsSystem;
class WeekdayEventsUseCases;

/// What the managers event's menu asks for and does.
class IWeekdayEventMenuService : public virtual Object {
public:
    /// Of the managers event that is open; empty when there is none.
    virtual std::string GetActiveEventId() const = 0;
    /// Nothing for an empty id.
    virtual Ref<IWeekdayEventMenuModel> GetMenuModel(const std::string& eventId) const = 0;

    virtual void ClaimReward(const std::string& eventId, const std::string& rewardId) = 0;
    /// Opens the choice of perks. The reward is claimed only when the player confirms one, and no other choice
    /// opens until the server has answered.
    virtual void ClaimPerk(const std::string& eventId, const std::string& perkRewardId) = 0;

    virtual void ShowPerksDeckMenu() = 0;
    virtual void ShowInfoMenu() = 0;
};

class WeekdayEventMenuService : public IWeekdayEventMenuService {
public:
    static void Describe(Type<WeekdayEventMenuService>& type);

    std::string GetActiveEventId() const override;
    Ref<IWeekdayEventMenuModel> GetMenuModel(const std::string& eventId) const override;
    void ClaimReward(const std::string& eventId, const std::string& rewardId) override;
    void ClaimPerk(const std::string& eventId, const std::string& perkRewardId) override;
    void ShowPerksDeckMenu() override;
    void ShowInfoMenu() override;

private:
    const IWeekdayEventRewardStaticModel& RewardOf(const std::string& eventId, const std::string& rewardId) const;

    Inject<Container> _container;
    Inject<IWeekdayEventsSystem> _weekdayEventsSystem;
    Inject<WeekdayEventsUseCases> _useCases;
    Inject<IPerkSelectionService> _perkSelection;
    Inject<IEventPerkSelectionMenuUIService> _perkMenuService;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
