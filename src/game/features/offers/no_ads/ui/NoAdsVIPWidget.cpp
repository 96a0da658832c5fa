/*
 * Sells no-ads under one fixed product id, used for both parts of the offer, and closes the
 * enclosing menu before the base class handles the purchase.
 */
#include "game/features/offers/no_ads/ui/NoAdsVIPWidget.h"

#include "game/features/offers/ui/OfferMenus.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/menus/Menu.h"

namespace game {

DESCRIBE(NoAdsVIPWidget) {
    INJECT(_uiSystem);
}

ProductOffer NoAdsVIPWidget::CurrentOffer() const {
    return {NO_ADS_SKU, NO_ADS_SKU};
}

void NoAdsVIPWidget::OnPurchaseSuccess() {
    CloseOfferMenu(*_uiSystem, GetNode().GetComponentInParent<Menu>());
    MultiPurposeOfferWidget::OnPurchaseSuccess();
}

} // namespace game
