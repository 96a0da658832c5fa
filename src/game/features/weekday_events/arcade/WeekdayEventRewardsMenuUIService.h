/*
 * Gives the rewards menu a single source for its countdown, big reward and list. The menu asks the
 * service with a minigame's id at each showing and gets a model tied to one event. From then on it
 * reads that model and no longer needs the id.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IMinigameRewardsUIModel;
class IWeekdayEventRewardListWidgetUIModel;
class MinigameEventController;
class WeekdayEventMinigameUseCases;

/// An event's rewards and the time left to win them.
class IWeekdayEventRewardsMenuUIModel : public virtual Object {
public:
    // The menu reads this on every tick, so it should stay cheap.
    virtual int TimeLeft() const = 0;
    // Makes a new object at each call, as RewardListWidgetModel does, so callers should keep what
    // they need twice.
    virtual Ref<IMinigameRewardsUIModel> Rewards() const = 0;
    virtual Ref<IWeekdayEventRewardListWidgetUIModel> RewardListWidgetModel() const = 0;
};

class WeekdayEventRewardsMenuUIModel : public IWeekdayEventRewardsMenuUIModel {
public:
    static void Describe(Type<WeekdayEventRewardsMenuUIModel>& type);

    explicit WeekdayEventRewardsMenuUIModel(Ref<MinigameEventController> event);

    int TimeLeft() const override;
    Ref<IMinigameRewardsUIModel> Rewards() const override;
    Ref<IWeekdayEventRewardListWidgetUIModel> RewardListWidgetModel() const override;

private:
    Inject<Container> _container;
    Ref<MinigameEventController> _event;
};

/// Serves the list of a minigame's rewards.
class IWeekdayEventRewardsMenuUIService : public virtual Object {
public:
    virtual Ref<IWeekdayEventRewardsMenuUIModel> GetMenuUIModel(const std::string& minigameId) const = 0;
};

class WeekdayEventRewardsMenuUIService : public IWeekdayEventRewardsMenuUIService {
public:
    static void Describe(Type<WeekdayEventRewardsMenuUIService>& type);

    Ref<IWeekdayEventRewardsMenuUIModel> GetMenuUIModel(const std::string& minigameId) const override;

private:
    Inject<Container> _container;
    Inject<WeekdayEventMinigameUseCases> _eventUseCases;
};

} // namespace game
