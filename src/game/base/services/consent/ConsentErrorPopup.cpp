/*
 * Displays a message and passes presses of the close button on to OnCloseButton while the popup is
 * enabled.
 */
#include "game/base/services/consent/ConsentErrorPopup.h"

#include "engine/ui/controls/Button.h"
#include "engine/ui/graphics/Label.h"

namespace game {

DESCRIBE(ConsentErrorPopup) {
    FIELDS(_messageLabel, _closeButton);
}

void ConsentErrorPopup::ShowWithMessage(const std::string& text) {
    _messageLabel->SetText(text);
}

void ConsentErrorPopup::OnEnable() {
    // The lambda reads OnCloseButton at each press, so a handler assigned after enabling is still
    // called.
    _closeButton->onClick.Add({this, [this] { OnCloseButton(); }});
}

void ConsentErrorPopup::OnDisable() {
    _closeButton->onClick.RemoveAllOf(this);
}

} // namespace game
