/*
 * Adds a shop button to the shared inventory grid. A refresh shows the button if both booster
 * sections of the shop are available, and a tap leaves the inventory for the draft boosters.
 */
#include "game/features/inventory/ui/InventorySubmenu_Rework.h"

#include "game/features/shop/IShopUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIComponent.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/menus/MenuPages.h"

namespace game {

DESCRIBE(InventorySubmenu_Rework) {
    INJECT(_shopUIService);
    PARTS(_shopButton);
}

void InventorySubmenu_Rework::RefreshWidgetsVisuals() {
    InventorySubmenu::RefreshWidgetsVisuals();
    // It leads to the section of all boosters, which the shop closes on an event's island.
    _shopButton->GetNode().SetActive(_shopUIService->IsSectionAvailable(eShopSection::DRAFT_BOOSTERS) &&
                                     _shopUIService->IsSectionAvailable(eShopSection::BOOSTERS));
}

void InventorySubmenu_Rework::SubscribeToEventsInternal() {
    Listen(_shopButton->onClick, {this, &InventorySubmenu_Rework::OnShopButtonClicked});
}

void InventorySubmenu_Rework::OnShopButtonClicked() {
    // Opening the shop is passed along as the action of hiding this menu, so the shop takes the
    // menu's place instead of lying on top.
    _uiSystem->HideTopMostMenu({_uiSystem, &GalvoraUISystem::ShowShopDraftBoostersSection});
}

} // namespace game
