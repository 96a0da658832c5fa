/*
 * Shows the points secured at a goal check and tells the game that they are accepted when the
 * player closes the popup. The text is filled in before the popup is shown, and the sound waits
 * until it has been shown.
 */
#include "game/features/minigames/pirates/ui/PiratesGoalCheckPopup.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/minigames/pirates/ui/PiratesMenuUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

DESCRIBE(PiratesGoalCheckPopup) {
    INJECT(_piratesMenuUIService);
    FIELDS(_pointsLabel);
}

void PiratesGoalCheckPopup::SetData() {
    _pointsLabel->SetText(_piratesMenuUIService->GetGoalCheckPopupUIModel()->CurrentPointsFormatted());
}

void PiratesGoalCheckPopup::OnCloseButtonClicked() {
    // The base class deals with the close first, and only then does the game hear of the
    // acceptance.
    PopupMenu::OnCloseButtonClicked();
    _piratesMenuUIService->AcceptSafePoints();
}

void PiratesGoalCheckPopup::PostShow() {
    PopupMenu::PostShow();
    _audioSystem->Play(SHIELD_SOUND, AudioSystem::eCategory::Minigame);
}

void PopupsSystem::ShowPiratesGoalCheckPopup() {
    PiratesGoalCheckPopup& popup = _uiSystem->GetMenu<PiratesGoalCheckPopup>();
    popup.SetData();
    ShowPopup(popup);
}

} // namespace game
