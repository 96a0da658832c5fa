/*
 * Feeds the base offer panel with the seal's offer, asking ProductPrices for it on each call.
 */
#include "game/features/offers/no_ads/ui/QualitySealMultiPurposeWidget.h"

#include "game/features/offers/ui/ProductPrices.h"

namespace game {

DESCRIBE(QualitySealMultiPurposeWidget) {
    INJECT(_productPrices);
}

ProductOffer QualitySealMultiPurposeWidget::CurrentOffer() const {
    return _productPrices->CurrentOffer(eProduct::QUALITY_SEAL);
}

} // namespace game
