#include "game/features/offers/no_ads/ui/NoAdsMultiPurposeWidget.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"

namespace game {

DESCRIBE(NoAdsMultiPurposeWidget) {
    INJECT(_noAdsSaleController);
}

/// Where temporary packs are sold, it sells the second of those.
MultiPurposeOfferWidget::Offer NoAdsMultiPurposeWidget::CurrentOffer() const {
    if (const List<std::string> packs = TestABUtils::GetNoAdsTemporalInApps();
        TestABUtils::NoAdsTemporalEnabled() && packs.Count() > 1) {
        return {packs[1], packs[1]};
    }
    return {_noAdsSaleController->GetCurrentNoAdsInAppId(), NoAdsSaleController::NO_ADS_DEFAULT_IN_APP_ID,
            _noAdsSaleController->GetDiscountForCurrentNoAdsSale()};
}

} // namespace game
