/*
 * Declares the model of one reward row, which keeps the goal and its free and premium reward as
 * static data and makes the reward UI models on request.
 */
#pragma once

#include "game/features/rotating_events/ui/QuestRotatingRewardRowWidget.h"
#include "game/features/rotating_events/ui/RotatingEventUIModel.h"

namespace game {

/// The two rewards of a goal of the running event.
class QuestRotatingRewardRowUIModel : public IQuestRotatingRewardRowUIModel, public RotatingEventUIModel {
public:
    QuestRotatingRewardRowUIModel(int goalValue, const Ref<RotatingEventRewardStaticModel>& freeReward,
                                  const Ref<RotatingEventRewardStaticModel>& premiumReward);

    int GoalValue() const override { return _goalValue; }
    Ref<IQuestRotatingRewardRegularUIModel> RewardRegular() const override;
    Ref<IQuestRotatingRewardPremiumUIModel> RewardPremium() const override;

private:
    // Fixed at construction, like both rewards; a change of goal needs a new row model.
    int _goalValue;
    Ref<RotatingEventRewardStaticModel> _freeReward;
    Ref<RotatingEventRewardStaticModel> _premiumReward;
};

} // namespace game
