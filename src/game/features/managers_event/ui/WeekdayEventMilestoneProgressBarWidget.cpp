/*
 * Hands the listener and the perk rewards to the milestone pool and draws the handle with the
 * player's points. The rewards must be set before the milestones are spawned, because the pool
 * matches them at that moment.
 */
#include "game/features/managers_event/ui/WeekdayEventMilestoneProgressBarWidget.h"

#include "engine/ui/RectTransform.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/managers_event/ui/WeekdayEventPerkRewardUIModel.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(WeekdayEventMilestoneProgressBarWidget) {
    FIELDS(_currentPoints, _currentPointsLabel);
}

void WeekdayEventMilestoneProgressBarWidget::SetListener(
    const Ref<IWeekdayEventMilestoneWidgetEventsListener>& listener) {
    _milestonesPool->SetListener(listener);
}

void WeekdayEventMilestoneProgressBarWidget::SetRewards(const List<Ref<IWeekdayEventPerkRewardUIModel>>& rewards) {
    _milestonesPool->SetRewards(rewards);
}

void WeekdayEventMilestoneProgressBarWidget::RefreshInternal() {
    _currentPointsLabel->SetText(NumberUtils::ToReadableValue(_model->CurrentPoints()));
    // The handle is hidden at the end milestone, but its text is set either way.
    _currentPoints->GetNode().SetActive(!IsEndMilestoneReached());
}

} // namespace game
