/*
 * Works on the menu stack alone, casting its top to a popup on each call, so a popup covered by
 * another menu is not found.
 */
#include "game/ui/PopupsSystem.h"

#include "game/features/offers/sales/ClientSaleService.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(PopupsSystem) {
    INJECT(_uiSystem, _clientSaleService);
}

Sequence PopupsSystem::ShowPopup(MarketMenu& popup) {
    return _uiSystem->ShowMenu(popup);
}

Ref<PopupMenu> PopupsSystem::CurrentPopup() const {
    return _uiSystem->CurrentMenu().As<PopupMenu>();
}

bool PopupsSystem::HasPopupVisible() const {
    const Ref<PopupMenu> popup = CurrentPopup();
    return popup && popup->IsVisible();
}

Sequence PopupsSystem::HideCurrentPopup() {
    // An empty sequence stands in when the top is no popup.
    return CurrentPopup() ? _uiSystem->HideTopMostMenu() : NewSequence();
}

} // namespace game
