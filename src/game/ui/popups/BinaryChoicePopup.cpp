#include "game/ui/popups/BinaryChoicePopup.h"

#include "engine/ui/controls/Button.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

DESCRIBE(BinaryChoicePopup) {
    FIELDS(_acceptButton);
}

void PopupsSystem::ShowBinaryChoicePopup(const std::string& titleKey, const std::string& descriptionKey,
                                         const Action<>& onAccept, const Action<>& onCancel) {
    BinaryChoicePopup& popup = _uiSystem->GetMenu<BinaryChoicePopup>();
    popup.SetTitleKey(titleKey);
    popup.SetDescriptionKey(descriptionKey);
    popup.OnAccept = onAccept;
    popup.OnCancel = onCancel;
    ShowPopup(popup);
}

void BinaryChoicePopup::SubscribeToEventsInternal() {
    MessagePopup::SubscribeToEventsInternal();
    Listen(_acceptButton->onClick, {this, &BinaryChoicePopup::OnAcceptButtonClicked});
}

void BinaryChoicePopup::OnAcceptButtonClicked() {
    HasAccepted = true;
    OnAccept();
}

void BinaryChoicePopup::OnAndroidBackButtonClicked() {
    HasAccepted = false;
    OnCancel();
    MessagePopup::OnAndroidBackButtonClicked();
}

} // namespace game
