/*
 * Computes the numbers for a minigame's progress bar from the event's model, through the minigames
 * UI service, and keeps the bar's slash in step with its maximum. Nothing is cached, so each read
 * reflects the event at that moment.
 */
#include "game/features/minigames/ui/MinigameProgressBarWidget.h"

#include "game/features/minigames/ui/MinigamesUIService.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(MinigameProgressBarUIModel) {
    INJECT(_uiService);
}

MinigameProgressBarUIModel::MinigameProgressBarUIModel(Ref<IWeekdayEventController> event) : _event(std::move(event)) {}

double MinigameProgressBarUIModel::CurrentAmount() const {
    // Until the last reward is claimed the bar stops at its maximum: 130 points towards a goal of
    // 100 show as 100. Once all are claimed the cap is dropped, and the same 130 shows as 130.
    const double points = _uiService->GetCurrentProgressToNextGoalToClaim(*_event->Model(), true);
    return _event->HasClaimedAllRewards() ? points : std::min(points, MaxAmount());
}

double MinigameProgressBarUIModel::MaxAmount() const {
    return _uiService->GetRequiredProgressToNextGoalToClaim(*_event->Model());
}

NumberToText MinigameProgressBarUIModel::NumberToTextMethod() const {
    return NumberUtils::ToReadableValueNoDecimals;
}

DESCRIBE(MinigameProgressBarWidget) {
    FIELDS(_fxTarget, _maxSlash);
}

Node& MinigameProgressBarWidget::FxTarget() const {
    return *_fxTarget;
}

void MinigameProgressBarWidget::RefreshLabel(double currentAmount, double maxAmount) {
    ProgressBarLabelWidget::RefreshLabel(currentAmount, maxAmount);
    // The slash is a node apart from the label, so it has to be switched off here when no maximum
    // is shown.
    _maxSlash->SetActive(ShowMaxValue());
}

REGISTER(MinigameProgressBarResetUIModel);

} // namespace game
