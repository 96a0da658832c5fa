/*
 * Joins a reward's fixed data with the current event's progress and claims to tell how its prize
 * should look.
 */
#include "game/features/rotating_events/ui/hub/RotatingEventPrizeGoalData.h"

#include "game/features/prizes/ui/IPrizeUIService.h"

namespace game {

DESCRIBE(RotatingEventPrizeGoalData) {
    INJECT(_prizeUIService);
}

RotatingEventPrizeGoalData::RotatingEventPrizeGoalData(const Ref<RotatingEventRewardStaticModel>& reward, int goal)
    : _reward(reward), _goal(goal) {}

PrizeData RotatingEventPrizeGoalData::Prize() const {
    return _prizeUIService->GetPrizeData(*_reward);
}

RotatingEventPrizeGoalData::eState RotatingEventPrizeGoalData::State() const {
    const IRotatingEventsRewardsSubController& rewards = *CurrentEvent().Rewards;
    // Tested first, so the id of an empty reward is never looked up.
    if (_reward->IsNone()) {
        return eState::NONE;
    }
    if (rewards.CanBeClaimed(_reward->id)) {
        return eState::CLAIMABLE;
    }
    // LOCKED is what remains when a reward is neither claimable nor claimed.
    return rewards.IsRewardClaimed(_reward->id) ? eState::CLAIMED : eState::LOCKED;
}

bool RotatingEventPrizeGoalData::HasReachedGoal() const {
    return CurrentEvent().Progress->CurrentProgress() >= _goal;
}

bool RotatingEventPrizeGoalData::IsTrackOwned() const {
    // A reward outside the premium list is on the free track, which everybody owns.
    return CurrentEvent().HasPremiumPass() || !CurrentEvent().model->rewardsPremium.Contains(_reward);
}

} // namespace game
