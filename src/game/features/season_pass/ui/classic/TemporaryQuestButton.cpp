/*
 * Shows the time left in the season pass on a button and opens the pass menu when tapped. The
 * countdown and the two tabs change only when Refresh is called, and taps arrive only between
 * subscribing and unsubscribing.
 */
#include "game/features/season_pass/ui/classic/TemporaryQuestButton.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/ui/ISeasonPassUIService.h"
#include "game/features/season_pass/ui/SeasonPassAlertConditions.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(TemporaryQuestButton) {
    INJECT(_uiSystem, _seasonPassSystem, _seasonPassUIService);
    FIELDS(_timeLabel, _alertcondition, _timerDefaultTab, _timerClaimTab);
}

void TemporaryQuestButton::SuscribeToEvents() {
    onClick.Add({this, &TemporaryQuestButton::OnClicked});
}

void TemporaryQuestButton::UnSuscribeToEvents() {
    // Clear empties the whole click event, including handlers that other objects may have added to
    // this button.
    onClick.Clear();
}

void TemporaryQuestButton::Refresh() {
    const Ref<ISeasonPassEventController> pass = _seasonPassSystem->GetCurrentSeasonPass();
    if (!pass) {
        // Without a pass the label and the tabs keep what they last showed.
        return;
    }
    _timeLabel->SetText(ToCountdown(pass->GetTimeLeftActive()));
    const bool hasQuestsToClaim = _alertcondition->ShouldBadgeBeVisible();
    // The tabs are alternatives, so both have to be set from the same answer.
    _timerClaimTab->SetActive(hasQuestsToClaim);
    _timerDefaultTab->SetActive(!hasQuestsToClaim);
}

void TemporaryQuestButton::OnClicked() {
    _seasonPassUIService->SendSeasonPassMenuAnalytics();
    _uiSystem->ShowSeasonPassMenu();
}

} // namespace game
