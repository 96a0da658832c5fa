/*
 * Shows a popup whose title and description are finished texts. ShowGenericPopup fills it and
 * replaces its OnClose before handing it to ShowPopup; SetData goes through SetText, so the
 * strings are not treated as keys.
 */
#include "game/ui/popups/GenericPopup.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

REGISTER(GenericPopup);

void PopupsSystem::ShowGenericPopup(const std::string& title, const std::string& description, const Action<>& onClose) {
    GenericPopup& popup = _uiSystem->GetMenu<GenericPopup>();
    popup.SetData(title, description);
    popup.OnClose = onClose;
    ShowPopup(popup);
}

void GenericPopup::SetData(const std::string& title, const std::string& message) {
    _titleLabel->SetText(title);
    _descriptionLabel->SetText(message);
}

} // namespace game
