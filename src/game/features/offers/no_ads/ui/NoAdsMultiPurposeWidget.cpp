#include "game/features/offers/no_ads/ui/NoAdsMultiPurposeWidget.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/features/offers/ui/ProductPrices.h"

namespace game {

DESCRIBE(NoAdsMultiPurposeWidget) {
    INJECT(_productPrices);
}

/// Where temporary packs are sold, it sells the second of those, if there is one.
ProductOffer NoAdsMultiPurposeWidget::CurrentOffer() const {
    const std::string pack = TestABUtils::GetNoAdsTemporalInApps().Last();
    if (TestABUtils::NoAdsTemporalEnabled() && !pack.empty()) {
        return {pack, pack};
    }
    return _productPrices->CurrentOffer(eProduct::NO_ADS);
}

} // namespace game
