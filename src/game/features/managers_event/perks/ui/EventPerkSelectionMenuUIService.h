#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;
class IEventPerkSelectionMenuUIModel;
class IPerkSelectionService;
class IVideoService;
class IWeekdayEventRewardStaticModel;
class IWeekdayEventsSystem;
class SaveSystem;

/// What the choice of perks asks for and does.
class IEventPerkSelectionMenuUIService : public virtual Object {
public:
    /// Nothing while no perks are on offer.
    virtual Ref<IEventPerkSelectionMenuUIModel> GetMenuModel(const std::string& eventId,
                                                             const std::string& eventRewardId) const = 0;
    /// The perk is the player's once the server has marked the reward claimed. After a failure the same cards wait.
    virtual void ClaimPerk(const std::string& eventId, const std::string& eventRewardId, const std::string& perkId) = 0;
    /// The server has not answered yet, so the cards on offer are spoken for.
    virtual bool IsClaimingPerk() const = 0;
    virtual void ShowDeck() = 0;
    /// Other perks, for a video.
    virtual void VideoReRoll(const std::string& eventId, const std::string& eventRewardId,
                             const Action<>& onSuccess) = 0;
};

class EventPerkSelectionMenuUIService : public IEventPerkSelectionMenuUIService {
public:
    static void Describe(Type<EventPerkSelectionMenuUIService>& type);

    Ref<IEventPerkSelectionMenuUIModel> GetMenuModel(const std::string& eventId,
                                                     const std::string& eventRewardId) const override;
    void ClaimPerk(const std::string& eventId, const std::string& eventRewardId, const std::string& perkId) override;
    bool IsClaimingPerk() const override { return _isClaimingPerk; }
    void ShowDeck() override;
    void VideoReRoll(const std::string& eventId, const std::string& eventRewardId, const Action<>& onSuccess) override;

private:
    const IWeekdayEventRewardStaticModel& RewardOf(const std::string& eventId, const std::string& rewardId) const;
    void GrantPerk(const std::string& perkId);
    Routine ShowFailure();

    Inject<Container> _container;
    Inject<IWeekdayEventsSystem> _weekdayEventsSystem;
    Inject<IPerkSelectionService> _perkSelection;
    Inject<IVideoService> _videoService;
    Inject<SaveSystem> _saveSystem;
    Inject<GalvoraUISystem> _uiSystem;
    bool _isClaimingPerk = false;
};

} // namespace game
