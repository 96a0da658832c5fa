/*
 * Splits one listener and one model among the board's child widgets and fills just the two labels
 * itself. Setting data hands each child its own sub-model, and a refresh redraws the ride's name
 * and then each child. The countdown is left to the tick, so a refresh alone doesn't change it.
 */
#include "game/features/rotating_events/ui/hud/QuestRotatingEventBoardWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventPrizesProgressBarWidget.h"

namespace game {

DESCRIBE(QuestRotatingEventBoardWidget) {
    FIELDS(_timeLeftLabel, _legendaryRideNameLabel);
    PARTS(_prizesProgressBarWidget, _questSetPreviewWidget, _prizeNavigationWidget, _eventQuestBoardWidget);
}

Node& QuestRotatingEventBoardWidget::TargetTokens() const {
    return _prizesProgressBarWidget->TargetFX();
}

void QuestRotatingEventBoardWidget::SetListenerInternal(
    const Ref<IQuestRotatingEventBoardWidgetEventsListener>& listener) {
    // One object serves all three children because its interface inherits from each of theirs. The
    // progress bar is given no listener.
    _questSetPreviewWidget->SetListener(listener);
    _prizeNavigationWidget->SetListener(listener);
    _eventQuestBoardWidget->SetQuestListener(listener);
}

void QuestRotatingEventBoardWidget::SetDataInternal(const Ref<IQuestRotatingEventBoardWidgetUIModel>& model) {
    _prizesProgressBarWidget->SetData(model->ProgressBarModel());
    _questSetPreviewWidget->SetData(model->QuestSetPreviewModel());
    _prizeNavigationWidget->SetData(model->PrizeNavigationModel());
    _eventQuestBoardWidget->SetData(model->EventQuestBoardModel());
}

void QuestRotatingEventBoardWidget::RefreshInternal() {
    _legendaryRideNameLabel->SetText(_model->RideName());
    _prizesProgressBarWidget->Refresh();
    _questSetPreviewWidget->Refresh();
    _prizeNavigationWidget->Refresh();
    _eventQuestBoardWidget->Refresh();
}

void QuestRotatingEventBoardWidget::TickInternal(float deltaTime) {
    // A negative time is clamped, so -5 is shown as 0.
    _timeLeftLabel->SetText(ToCountdown(std::max(_model->TimeLeft(), 0)));
}

} // namespace game
