#include "game/features/offers/no_ads/ui/NoAdsMultiPurposeWidget.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/features/offers/ui/ProductPrices.h"

namespace game {

DESCRIBE(NoAdsMultiPurposeWidget) {
    INJECT(_productPrices);
}

/// Where temporary packs are sold, it sells the second of those.
ProductOffer NoAdsMultiPurposeWidget::CurrentOffer() const {
    if (const List<std::string> packs = TestABUtils::GetNoAdsTemporalInApps();
        TestABUtils::NoAdsTemporalEnabled() && packs.Count() > 1) {
        return {packs[1], packs[1]};
    }
    return _productPrices->CurrentOffer(eProduct::NO_ADS);
}

} // namespace game
