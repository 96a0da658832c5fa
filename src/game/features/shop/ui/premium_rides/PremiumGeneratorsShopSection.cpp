/*
 * Connects a shop section to its two submenus and empties them on request. Either submenu may be
 * absent from a layout, so each is checked before use. The section makes itself their listener
 * once, at initialization, before any sales are added.
 */
#include "game/features/shop/ui/premium_rides/PremiumGeneratorsShopSection.h"

#include "game/features/offers/premium_rides/ui/PremiumGeneratorUIService.h"
#include "game/features/shop/ui/premium_rides/PremiumGeneratorShopSubmenuMulti.h"
#include "game/features/shop/ui/premium_rides/PremiumGeneratorShopSubmenuSingle.h"

namespace game {

DESCRIBE(PremiumGeneratorsShopSection) {
    INJECT(_premiumGeneratorUIService);
    OPTIONAL_PARTS(_singleSalesSubmenu, _multiSalesSubmenu);
}

void PremiumGeneratorsShopSection::InitializeInternal() {
    if (_singleSalesSubmenu) {
        _singleSalesSubmenu->SetListener(this);
    }
    if (_multiSalesSubmenu) {
        _multiSalesSubmenu->SetData(this);
    }
}

void PremiumGeneratorsShopSection::ClearSubmenus() {
    if (_singleSalesSubmenu) {
        _singleSalesSubmenu->ClearSales();
        // Nothing in this method shows the node again, so it has to be activated when sales are
        // added.
        _singleSalesSubmenu->GetNode().SetActive(false);
    }
    if (_multiSalesSubmenu) {
        _multiSalesSubmenu->ClearSales();
        _multiSalesSubmenu->GetNode().SetActive(false);
    }
}

void PremiumGeneratorsShopSection::OnBuyPremiumGeneratorButtonClicked() {
    // Refresh is passed as a callback, so the section redraws when the service calls it, not at
    // the click.
    _premiumGeneratorUIService->PurchasePremiumGenerator({this, &ShopSectionWidget::Refresh});
}

} // namespace game
