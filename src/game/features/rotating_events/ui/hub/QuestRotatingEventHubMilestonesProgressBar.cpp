/*
 * Numbers the milestones of the hub's bar and shows each as reached or not. The pool hands out the
 * numbers when it spawns; a later refresh switches only between the two looks.
 */
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubMilestonesProgressBar.h"

#include "engine/ui/graphics/Label.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(QuestRotatingEventHubMilestoneWidget) {
    FIELDS(_reachedPositionLabel, _notReachedPositionLabel, _reached, _notReached);
}

// Both labels get the number, so RefreshInternal can swap the nodes without knowing it.
void QuestRotatingEventHubMilestoneWidget::SetNumber(int number) {
    _reachedPositionLabel->SetText(NumberUtils::ToReadableValue(number));
    _notReachedPositionLabel->SetText(NumberUtils::ToReadableValue(number));
}

void QuestRotatingEventHubMilestoneWidget::RefreshInternal() {
    _reached->SetActive(_model->IsReached());
    _notReached->SetActive(!_model->IsReached());
}

REGISTER(QuestRotatingEventHubMilestoneWidgetPool);

// Follows the order of Widgets(), so three milestones read 1, 2 and 3.
void QuestRotatingEventHubMilestoneWidgetPool::SpawnWidgetsInternal() {
    int number = 0;
    for (const Ref<QuestRotatingEventHubMilestoneWidget>& milestone : Widgets()) {
        milestone->SetNumber(++number);
    }
}

DESCRIBE(QuestRotatingEventHubMilestonesProgressBar) {
    PARTS(_pattern);
}

} // namespace game
