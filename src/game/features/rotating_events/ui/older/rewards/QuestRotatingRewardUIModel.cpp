/*
 * Answers what a reward widget shows: id, icon, amount and state. The fixed values come from the
 * static reward, while the state is worked out on each call from the running event's claims and,
 * for a premium reward, from the pass.
 */
#include "game/features/rotating_events/ui/older/rewards/QuestRotatingRewardUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/rotating_events/ui/RotatingEventsRewardsUIService.h"

namespace game {

DESCRIBE(QuestRotatingRewardUIModel) {
    INJECT(_rotatingEventRewardsUIService);
}

QuestRotatingRewardUIModel::QuestRotatingRewardUIModel(const Ref<RotatingEventRewardStaticModel>& reward)
    : _rewardModel(reward) {}

std::string QuestRotatingRewardUIModel::Id() const {
    return _rewardModel->id;
}

Ref<Sprite> QuestRotatingRewardUIModel::RewardIcon() const {
    return _rotatingEventRewardsUIService->GetRewardSprite(*_rewardModel);
}

int QuestRotatingRewardUIModel::RewardAmount() const {
    return _rewardModel->amount;
}

eQuestRotatingRewardState QuestRotatingRewardUIModel::GetState() const {
    using enum eQuestRotatingRewardState;
    // A reward of this type is an empty slot. It is answered first, so the event is not asked
    // about its id.
    if (_rewardModel->Type() == RotatingEventRewardType::None) {
        return NONE;
    }
    if (CurrentEvent().Rewards->IsRewardClaimed(Id())) {
        return CLAIMED;
    }
    return CurrentEvent().Rewards->CanBeClaimed(Id()) ? CLAIMABLE : NOT_REACHED;
}

REGISTER(QuestRotatingRewardRegularUIModel);
REGISTER(QuestRotatingRewardPremiumUIModel);

// Without the pass the base is not consulted, so even an empty slot or a claimed reward reports
// LOCKED.
eQuestRotatingRewardState QuestRotatingRewardPremiumUIModel::GetState() const {
    return _questsSystem->HasPremiumPass() ? QuestRotatingRewardUIModel::GetState() : eQuestRotatingRewardState::LOCKED;
}

} // namespace game
