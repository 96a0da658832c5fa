/*
 * Draws one reward row: the row picks a look by whether the reward is claimed and writes the
 * goal's points, while both looks share one refresh that fills a pool with what the reward holds.
 */
#include "game/features/weekday_events/arcade/WeekdayEventRewardWidget.h"

#include "engine/ui/RectTransform.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/minigames/ui/MinigamesRewardInfoPopup.h"

namespace game {

DESCRIBE(WeekdayEventRewardBaseState) {
    PARTS(_pool);
}

void WeekdayEventRewardBaseState::Refresh() {
    _pool->ShowWidgets(_model->CreateMinigamesRewardInfoWidgetModels());
}

REGISTER(WeekdayEventRewardNOT_CLAIMEDState);

REGISTER(WeekdayEventRewardCLAIMEDState);

DESCRIBE(WeekdayEventRewardWidget) {
    FIELDS(_pointsLabel, _pointsLayout);
}

Ref<RectTransform> WeekdayEventRewardWidget::PointsLayout() const {
    return _pointsLayout;
}

void WeekdayEventRewardWidget::RefreshInternal() {
    SetState(_model->State());
    _pointsLabel->SetText(_model->RewardPoints());
}

REGISTER(WeekdayEventRewardWidgetPool);

} // namespace game
