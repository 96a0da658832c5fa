/*
 * Turns one goal's pair of static rewards into the UI models that its row shows. The constructor
 * only stores the goal and the two rewards; the UI models are built through the container when a
 * caller asks for them.
 */
#include "game/features/rotating_events/ui/older/rewards/QuestRotatingRewardRowUIModel.h"

#include "game/features/rotating_events/ui/QuestRotatingRewardWidget.h"
#include "game/features/rotating_events/ui/older/rewards/QuestRotatingRewardUIModel.h"

namespace game {

REGISTER(QuestRotatingRewardRowUIModel);

QuestRotatingRewardRowUIModel::QuestRotatingRewardRowUIModel(int goalValue,
                                                             const Ref<RotatingEventRewardStaticModel>& freeReward,
                                                             const Ref<RotatingEventRewardStaticModel>& premiumReward)
    : _goalValue(goalValue), _freeReward(freeReward), _premiumReward(premiumReward) {}

// Nothing is cached here, so each call goes to the container again. Keep the result when several
// values are read from it.
Ref<IQuestRotatingRewardRegularUIModel> QuestRotatingRewardRowUIModel::RewardRegular() const {
    return _diContainer->Create<QuestRotatingRewardRegularUIModel>(_freeReward);
}

Ref<IQuestRotatingRewardPremiumUIModel> QuestRotatingRewardRowUIModel::RewardPremium() const {
    return _diContainer->Create<QuestRotatingRewardPremiumUIModel>(_premiumReward);
}

} // namespace game
