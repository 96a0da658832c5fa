/*
 * Shows a popup whose title and description are given as keys. ShowLabelPopup sets both keys and
 * OnClose before ShowPopup, and ShowErrorPopup plays its sound and then takes the same path with
 * two fixed keys.
 */
#include "game/ui/popups/LabelPopup.h"

#include "game/base/services/audio/AudioSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

namespace {

constexpr const char* ErrorSound = "ui_error";

} // namespace

REGISTER(LabelPopup);

Sequence PopupsSystem::ShowLabelPopup(const std::string& title, const std::string& description,
                                      const Action<>& onClose) {
    LabelPopup& popup = _uiSystem->GetMenu<LabelPopup>();
    popup.SetTitleKey(title);
    popup.SetDescriptionKey(description);
    popup.OnClose = onClose;
    return ShowPopup(popup);
}

Sequence PopupsSystem::ShowErrorPopup() {
    _uiSystem->GetMenu<LabelPopup>().PlayErrorSound();
    return ShowLabelPopup("ERROR_TITLE", "ERROR_DESCRIPTION");
}

void LabelPopup::PlayErrorSound() {
    _audioSystem->Play(ErrorSound);
}

void LabelPopup::OnAndroidBackButtonClicked() {
    // The base class handles the key first, so OnClose runs after that.
    MessagePopup::OnAndroidBackButtonClicked();
    OnClose();
}

} // namespace game
