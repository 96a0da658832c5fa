/*
 * Fills the popup once, as it is about to show, and tells the service when it has gone. There is
 * no refresh on tick, so the points and level stay as they were read at opening.
 */
#include "game/features/rotating_events/ui/older/QuestRotatingEventEndPopup.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/legendary_rides/ui/SpecialRideTokensBarWidget.h"
#include "game/features/rotating_events/ui/older/QuestRotatingEventEndPopupService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(QuestRotatingEventEndPopup) {
    INJECT(_popupService);
    FIELDS(_currentPointsLabel, _totalPointsLabel, _levelLabel, _rideNameLabel, _rideIcon);
    PARTS(_progressBarWidget);
}

void QuestRotatingEventEndPopup::SetData(const Ref<IQuestRotatingEventEndPopupModel>& model) {
    _currentPointsLabel->SetText(NumberUtils::ToReadableValue(model->CurrentPoints()));
    _totalPointsLabel->SetText(NumberUtils::ToReadableValue(model->TotalPoints()));
    _levelLabel->SetText(NumberUtils::ToReadableLevel(model->CurrentVisualLevel(), 1));
    _rideIcon->SetSprite(model->RideIcon());
    _rideNameLabel->SetText(model->RideName());
    // The popup's model is a ride model too, so the same object can drive the ride's bar.
    _progressBarWidget->Show(*model);
}

void QuestRotatingEventEndPopup::PreShow() {
    PopupMenu::PreShow();
    SetData(_popupService->GetPopupModel());
}

void QuestRotatingEventEndPopup::PostHide() {
    PopupMenu::PostHide();
    // Comes after the base class has finished hiding, since the service answers by leaving the
    // ended event that the popup was showing.
    _popupService->OnEndEventPopupHideCompleted();
}

} // namespace game
