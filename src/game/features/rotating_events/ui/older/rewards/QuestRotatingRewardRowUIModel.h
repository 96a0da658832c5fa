#pragma once

#include "game/features/rotating_events/ui/RotatingEventUIModel.h"

namespace game {

class IQuestRotatingRewardUIModel;

/// The two rewards of a goal.
class IQuestRotatingRewardRowUIModel : public virtual Object {
public:
    virtual int GoalValue() const = 0;
    virtual Ref<IQuestRotatingRewardUIModel> RewardRegular() const = 0;
    virtual Ref<IQuestRotatingRewardUIModel> RewardPremium() const = 0;
};

/// Those of a goal of the running event.
class QuestRotatingRewardRowUIModel : public IQuestRotatingRewardRowUIModel, public RotatingEventUIModel {
public:
    QuestRotatingRewardRowUIModel(int goalValue, const Ref<RotatingEventRewardStaticModel>& freeReward,
                                  const Ref<RotatingEventRewardStaticModel>& premiumReward);

    int GoalValue() const override { return _goalValue; }
    Ref<IQuestRotatingRewardUIModel> RewardRegular() const override;
    Ref<IQuestRotatingRewardUIModel> RewardPremium() const override;

private:
    int _goalValue;
    Ref<RotatingEventRewardStaticModel> _freeReward;
    Ref<RotatingEventRewardStaticModel> _premiumReward;
};

} // namespace game
