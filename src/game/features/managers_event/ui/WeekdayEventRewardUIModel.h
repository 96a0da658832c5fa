/*
 * Declares the models for the rows of the event's reward list. The shared slot logic lives in one
 * base class, and a free and a premium subclass tie it to the interface that their widgets expect.
 * The row keeps only static data and the event's id, so slot models can be made again at any time.
 */
#pragma once

#include "game/features/rotating_events/ui/QuestRotatingRewardRowWidget.h"
#include "game/features/rotating_events/ui/QuestRotatingRewardWidget.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class IWeekdayEventController;
class IWeekdayEventRewardStaticModel;
class IWeekdayEventsSystem;
class RotatingEventsRewardsUIService;

/// A reward of the event in its slot. Without a reward, the slot is empty.
class WeekdayEventRewardUIModel : public virtual IQuestRotatingRewardUIModel {
public:
    static void Describe(Type<WeekdayEventRewardUIModel>& type);

    WeekdayEventRewardUIModel(std::string eventId, Ref<IWeekdayEventRewardStaticModel> reward);

    std::string Id() const override;
    eQuestRotatingRewardState State() const override;
    Ref<Sprite> RewardIcon() const override;
    int RewardAmount() const override;

protected:
    IWeekdayEventController& WeekdayEvent() const;

    // Null for an empty slot. The premium model also reads it, to leave empty slots unlocked.
    Ref<IWeekdayEventRewardStaticModel> _reward;

private:
    Inject<IWeekdayEventsSystem> _weekdayEventsSystem;
    Inject<RotatingEventsRewardsUIService> _rewardsUIService;
    // The key for each lookup of the event, which is not held between calls.
    std::string _eventId;
};

// Adds no behaviour; it only joins the shared logic to the interface of the free slot.
class WeekdayEventRewardRegularUIModel : public WeekdayEventRewardUIModel, public IQuestRotatingRewardRegularUIModel {
public:
    using WeekdayEventRewardUIModel::WeekdayEventRewardUIModel;
};

/// Locked until the pass is bought, whatever the points.
class WeekdayEventRewardPremiumUIModel : public WeekdayEventRewardUIModel, public IQuestRotatingRewardPremiumUIModel {
public:
    using WeekdayEventRewardUIModel::WeekdayEventRewardUIModel;

    eQuestRotatingRewardState State() const override;
};

/// The two rewards of a goal, of which either may be missing.
class WeekdayEventRewardRowUIModel : public IQuestRotatingRewardRowUIModel {
public:
    static void Describe(Type<WeekdayEventRewardRowUIModel>& type);

    WeekdayEventRewardRowUIModel(std::string eventId, int goal, Ref<IWeekdayEventRewardStaticModel> freeReward,
                                 Ref<IWeekdayEventRewardStaticModel> premiumReward);

    int GoalValue() const override { return _goal; }
    // Makes a new model at each call, so two results are never the same object. The same goes for
    // `RewardPremium`.
    Ref<IQuestRotatingRewardRegularUIModel> RewardRegular() const override;
    Ref<IQuestRotatingRewardPremiumUIModel> RewardPremium() const override;

private:
    // Creates the slot models, whose own services are injected.
    Inject<Container> _container;
    std::string _eventId;
    int _goal;
    // Null when the goal has no free reward, and passed on to the slot model as it is.
    Ref<IWeekdayEventRewardStaticModel> _freeReward;
    Ref<IWeekdayEventRewardStaticModel> _premiumReward;
};

} // namespace game
