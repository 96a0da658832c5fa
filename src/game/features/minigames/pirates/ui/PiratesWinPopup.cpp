/*
 * Shows the points of a won run and pays its rewards when the claim button is clicked. The text is
 * filled in before the popup is shown, and the click handler claims first and hides afterwards.
 */
#include "game/features/minigames/pirates/ui/PiratesWinPopup.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/minigames/pirates/ui/PiratesMenuUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(PiratesWinPopup) {
    INJECT(_piratesMenuUIService);
    FIELDS(_pointsLabel);
    PARTS(_claimButton);
}

void PiratesWinPopup::SetData() {
    _pointsLabel->SetText(_piratesMenuUIService->GetWinPopupUIModel()->CurrentPointsFormatted());
}

void PiratesWinPopup::SubscribeToEventsInternal() {
    PopupMenu::SubscribeToEventsInternal();
    Listen(_claimButton->onClick, {this, &PiratesWinPopup::OnClaimClicked});
}

void PiratesWinPopup::OnClaimClicked() {
    _piratesMenuUIService->ClaimFinishRewards();
    // Hidden explicitly, because CanClose refuses the ordinary way out and the player would
    // otherwise be left in the popup.
    UiSystem->Popups->HideCurrentPopup();
}

void PopupsSystem::ShowPiratesWinPopup() {
    PiratesWinPopup& popup = _uiSystem->GetMenu<PiratesWinPopup>();
    popup.SetData();
    ShowPopup(popup);
}

} // namespace game
