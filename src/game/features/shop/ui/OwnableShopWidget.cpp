/*
 * Switches a lasting purchase between its normal and purchased layouts and sends taps to Buy with
 * the product id held by the button.
 */
#include "game/features/shop/ui/OwnableShopWidget.h"

#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/offers/ui/OfferButton.h"
#include "game/features/offers/ui/ProductPrices.h"
#include "game/ui/UIComponent.h"

namespace game {

DESCRIBE(OwnableShopWidget) {
    INJECT(_premiumResearchSystem, _productPrices);
    FIELDS(_normalLayout, _purchasedLayout);
    PARTS(_buyButton);
}

void OwnableShopWidget::SubscribeToEventsInternal() {
    Listen(_buyButton->onClick, {this, [this] { Buy(_buyButton->InAppId()); }});
}

void OwnableShopWidget::ShowOffer(eProduct product, bool isOwned) {
    // The offer must be set before a tap, since the click handler reads the id back from the
    // button.
    _buyButton->SetOffer(_productPrices->Of(product));
    _normalLayout->SetActive(!isOwned);
    _purchasedLayout->SetActive(isOwned);
    _buyButton->SetInteractable(!isOwned);
}

} // namespace game
