/*
 * Switches between two views of the rewards model, one for the next reward and one for the final
 * one.
 */
#include "game/features/minigames/ui/MinigameNextRewardWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"

namespace game {

DESCRIBE(MinigameNextRewardWidget) {
    FIELDS(_nextReward, _nextRewardImage, _finalReward, _finalRewardImage, _finalRewardNotReachedIcon,
           _finalRewardReachedIcon);
    OPTIONAL_FIELDS(_nextRewardAmountLabel);
}

void MinigameNextRewardWidget::RefreshInternal() {
    // With five rewards in all, three collected gives 3 >= 4 and shows the next reward; four or
    // five collected shows the final one.
    const bool isFinal = _model->RewardsCollected() >= _model->TotalRewardsAmount() - 1;
    _nextReward->SetActive(!isFinal);
    _finalReward->SetActive(isFinal);
    if (isFinal) {
        _finalRewardImage->SetSprite(_model->IsOnLastReward() ? _finalRewardNotReachedIcon : _finalRewardReachedIcon);
        return;
    }
    _nextRewardImage->SetSprite(_model->NextRewardIcon());
    // The label is an optional field, so a layout may lack it.
    if (_nextRewardAmountLabel) {
        _nextRewardAmountLabel->SetText(_model->NextRewardDescription());
    }
}

} // namespace game
