/*
 * Declares the models of a single reward on the free and the premium track. Both share one base
 * that reads the static reward and derives the state; the premium one overrides just the state
 * step.
 */
#pragma once

#include "game/features/rotating_events/ui/QuestRotatingRewardRowWidget.h"
#include "game/features/rotating_events/ui/RotatingEventUIModel.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class RotatingEventsRewardsUIService;

/// A reward of the running event.
class QuestRotatingRewardUIModel : public virtual IQuestRotatingRewardUIModel, public RotatingEventUIModel {
public:
    static void Describe(Type<QuestRotatingRewardUIModel>& type);

    explicit QuestRotatingRewardUIModel(const Ref<RotatingEventRewardStaticModel>& reward);

    std::string Id() const override;
    // Callers come through here and subclasses override GetState, so a track can put its own
    // condition before the shared logic.
    eQuestRotatingRewardState State() const override { return GetState(); }
    Ref<Sprite> RewardIcon() const override;
    int RewardAmount() const override;

protected:
    virtual eQuestRotatingRewardState GetState() const;

private:
    Inject<RotatingEventsRewardsUIService> _rotatingEventRewardsUIService;
    // Id, amount, icon and state all read through it without a check, so it must not be null. An
    // empty slot is a reward of type None, not a missing one.
    Ref<RotatingEventRewardStaticModel> _rewardModel;
};

/// One of the free track.
class QuestRotatingRewardRegularUIModel : public QuestRotatingRewardUIModel, public IQuestRotatingRewardRegularUIModel {
public:
    using QuestRotatingRewardUIModel::QuestRotatingRewardUIModel;
};

/// One of the pass's track, which is locked until that is bought.
class QuestRotatingRewardPremiumUIModel : public QuestRotatingRewardUIModel, public IQuestRotatingRewardPremiumUIModel {
public:
    using QuestRotatingRewardUIModel::QuestRotatingRewardUIModel;

protected:
    eQuestRotatingRewardState GetState() const override;
};

} // namespace game
