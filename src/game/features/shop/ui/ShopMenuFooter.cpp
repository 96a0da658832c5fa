/*
 * Passes taps on the shop's tabs to a listener, and on refresh hides the tabs of unavailable
 * sections and then decides whether the bar itself is worth showing.
 */
#include "game/features/shop/ui/ShopMenuFooter.h"

#include "game/features/shop/IShopUIService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/ui/tabs/ShopTabToggleButton.h"

namespace game {

DESCRIBE(ShopMenuFooter) {
    INJECT(_tutorialSystem, _uiService);
}

void ShopMenuFooter::InitializeInternal() {
    _tabButtons = GetNode().GetComponentsInChildren<ShopTabToggleButton>(Inactive::Include);
}

void ShopMenuFooter::SubscribeToEventsInternal() {
    for (const Ref<ShopTabToggleButton>& tab : _tabButtons) {
        // The section is copied now, but the listener is looked up at the tap, so it must be set
        // by then.
        Listen(tab->onClick, {this, [this, section = tab->ShopSection] { _listener->OnNavButtonPressed(section); }});
    }
}

void ShopMenuFooter::Refresh() {
    int shown = 0;
    for (const Ref<ShopTabToggleButton>& tab : _tabButtons) {
        const bool isAvailable = _uiService->IsSectionAvailable(tab->ShopSection);
        tab->GetNode().SetActive(isAvailable);
        shown += isAvailable;
    }
    // Three available tabs hide the bar and four show it; a running tutorial shows it regardless.
    GetNode().SetActive(shown >= MINIMUM_FOOTER_BUTTONS_TO_APPEAR || _tutorialSystem->IsAnyTutorialRunning());
}

} // namespace game
