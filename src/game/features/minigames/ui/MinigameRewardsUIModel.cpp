/*
 * Answers how far the player has come through an event's rewards. The full list comes from the
 * event's static model and the claimed ones from its dynamic model, both read afresh on each call.
 */
#include "game/features/minigames/ui/MinigameRewardsUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/features/minigames/ui/MinigamesRewardInfoPopup.h"
#include "game/features/rotating_events/ui/RotatingEventsRewardsUIService.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/features/weekday_events/ui/WeekdayEventUIService.h"

namespace game {

DESCRIBE(MinigameRewardsUIModel) {
    INJECT(_container, _rewardsUIService, _weekdayEventUIService);
}

MinigameRewardsUIModel::MinigameRewardsUIModel(Ref<IWeekdayEventController> event) : _event(std::move(event)) {}

Ref<IMinigamesRewardInfoPopupModel> MinigameRewardsUIModel::BigRewardInfoModel() const {
    // The big reward is simply the final entry, so the order of the static list matters.
    return _container->Create<MinigamesRewardInfoPopupModel>(_event->Model()->StaticModel()->Rewards().Last());
}

int MinigameRewardsUIModel::RewardsCollected() const {
    return _event->Model()->DynamicModel()->RewardsClaimed().Count();
}

int MinigameRewardsUIModel::TotalRewardsAmount() const {
    return _event->Model()->StaticModel()->Rewards().Count();
}

bool MinigameRewardsUIModel::IsOnLastReward() const {
    // True when exactly one reward is left: with 5 in total and 4 claimed, 5 equals 4 + 1. With
    // all 5 claimed it is false again.
    return TotalRewardsAmount() == RewardsCollected() + 1;
}

Ref<Sprite> MinigameRewardsUIModel::NextRewardIcon() const {
    const auto reward = _event->Model()->GetNextRewardToClaim();
    // Null when there is no next reward, so callers must be ready for a missing icon.
    return reward ? _rewardsUIService->GetRewardSprite(reward->Type(), reward->Reward()) : nullptr;
}

std::string MinigameRewardsUIModel::NextRewardDescription() const {
    const auto reward = _event->Model()->GetNextRewardToClaim();
    return reward ? _weekdayEventUIService->GetRewardDescription(*reward) : "0";
}

} // namespace game
