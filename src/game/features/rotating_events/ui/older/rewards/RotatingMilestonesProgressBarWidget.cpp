/*
 * Draws the marks and the tip of the milestones bar. The pool decides whether a mark is visible
 * when it spawns it, a mark colours itself by whether its goal is reached, and the bar shows the
 * current points until the end milestone is reached.
 */
#include "game/features/rotating_events/ui/older/rewards/RotatingMilestonesProgressBarWidget.h"

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(RotatingEventMilestoneWidget) {
    FIELDS(_canvasGroup, _pointsLabel, _leftIndicator, _rightIndicator, _pointsBackgroundImage,
           _pointsReachedBackgroundColor, _notReachedBackgroundColor);
}

// Only the alpha changes. The node stays active, so a hidden mark still exists for code that works
// with its node or indicators.
void RotatingEventMilestoneWidget::SetIsShown(bool isShown) {
    _canvasGroup->SetAlpha(isShown ? 1 : 0);
}

Image& RotatingEventMilestoneWidget::LeftIndicator() const {
    return *_leftIndicator;
}

Image& RotatingEventMilestoneWidget::RightIndicator() const {
    return *_rightIndicator;
}

void RotatingEventMilestoneWidget::RefreshInternal() {
    // One colour serves the background and both indicators, so the whole mark changes together.
    const Color color = _model->IsReached() ? _pointsReachedBackgroundColor : _notReachedBackgroundColor;
    _pointsLabel->SetText(NumberUtils::ToReadableValue(_model->Points()));
    _pointsBackgroundImage->SetColor(color);
    LeftIndicator().SetColor(color);
    RightIndicator().SetColor(color);
}

DESCRIBE(RotatingEventMilestoneWidgetsPool) {
    FIELDS(_hideFreeMilestone);
}

void RotatingEventMilestoneWidgetsPool::SpawnWidgetInternal(RotatingEventMilestoneWidget& mark) {
    // With the flag on, a mark of 0 points is hidden and one of 50 is shown; with it off, both are
    // shown.
    mark.SetIsShown(!_hideFreeMilestone || mark.Model()->Points() > 0);
}

DESCRIBE(RotatingMilestonesProgressBarWidget) {
    FIELDS(_currentPoints, _currentPointsLabel);
}

void RotatingMilestonesProgressBarWidget::RefreshInternal() {
    _currentPointsLabel->SetText(NumberUtils::ToReadableValue(_model->CurrentPoints()));
    _currentPoints->GetNode().SetActive(!IsEndMilestoneReached());
}

} // namespace game
