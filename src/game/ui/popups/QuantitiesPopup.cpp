/*
 * Shows the quantities popup and remembers in the preferences that it was shown.
 * CanShowQuantitiesPopup only reads that mark; ShowQuantitiesPopup does not check it, so a direct
 * call shows the popup again.
 */
#include "game/ui/popups/QuantitiesPopup.h"

#include "game/base/services/audio/AudioSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "platform/device/Preferences.h"

namespace game {

namespace {

constexpr const char* QuantitiesShownKey = "QUANTITIES_POPUP_SHOWN";

} // namespace

REGISTER(QuantitiesPopup);

bool PopupsSystem::CanShowQuantitiesPopup() const {
    return !QuantitiesPopup::HasBeenShownBefore();
}

PopupMenu& PopupsSystem::ShowQuantitiesPopup() {
    QuantitiesPopup& popup = _uiSystem->GetMenu<QuantitiesPopup>();
    ShowPopup(popup);
    QuantitiesPopup::MarkAsShown();
    return popup;
}

bool QuantitiesPopup::HasBeenShownBefore() {
    // Only a stored 1 counts as shown, which is what MarkAsShown writes.
    return platform::Preferences::GetInt(QuantitiesShownKey) == 1;
}

void QuantitiesPopup::MarkAsShown() {
    platform::Preferences::SetInt(QuantitiesShownKey, 1);
}

} // namespace game
