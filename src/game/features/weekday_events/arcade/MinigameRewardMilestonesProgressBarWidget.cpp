/*
 * Draws the numbered marks of a rewards bar. The pool numbers each mark when it spawns, and the
 * mark's model decides which of its two nodes is visible.
 */
#include "game/features/weekday_events/arcade/MinigameRewardMilestonesProgressBarWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(MinigameRewardMilestoneWidget) {
    FIELDS(_positionLabel, _reached, _notReached);
}

void MinigameRewardMilestoneWidget::SetNumber(int number) {
    _number = number;
    _positionLabel->SetText(NumberUtils::ToReadableValue(_number));
}

void MinigameRewardMilestoneWidget::RefreshInternal() {
    _reached->SetActive(_model->IsReached());
    _notReached->SetActive(!_model->IsReached());
}

REGISTER(MinigameRewardMilestoneWidgetPool);

void MinigameRewardMilestoneWidgetPool::SpawnWidgetInternal(MinigameRewardMilestoneWidget& spawnedWidget) {
    // The number follows the order of spawning and is not read from the milestone's model.
    spawnedWidget.SetNumber(Widgets().Count());
}

REGISTER(MinigameRewardMilestonesProgressBarWidget);

} // namespace game
