/*
 * Refreshes the grid and then opens the shop through the UI system, at the draft boosters or at
 * the permanent upgrades, depending on the button.
 */
#include "game/features/inventory/ui/InventorySubmenu_Control.h"

#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(InventorySubmenu_Control) {
    METHODS(OnShopButtonClicked, OnGoldenGatesButtonClicked);
}

void InventorySubmenu_Control::OnShopButtonClicked() {
    Refresh();
    _uiSystem->ShowShopDraftBoostersSection();
}

void InventorySubmenu_Control::OnGoldenGatesButtonClicked() {
    Refresh();
    _uiSystem->ShowShopPermanentUpgradesSection();
}

} // namespace game
