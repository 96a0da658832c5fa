/*
 * Fills in TimedOfferController for the pack of no ads and quality seal.
 */
#include "game/features/offers/no_ads/NoAdsQualitySealComboController.h"

#include "game/base/data/store/InAppStaticModel.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(NoAdsQualitySealComboController) {
    INJECT(_noAdsSale);
}

bool NoAdsQualitySealComboController::HasAnyComponentOfTheCombo() const {
    // Either half is enough to count as owning the combo, so a player with just the seal is not
    // sold it again.
    return _noAdsSale->SkipAds() || _marketSystem->HasCurrentIslandGates();
}

Ref<InAppStaticModel> NoAdsQualitySealComboController::GetInAppStaticModel() const {
    // The base class is named outright, since a plain call would come back to this override and
    // never end. Outside the discount there is no product, and callers must expect null.
    return IsDiscountActive() ? TimedOfferController::GetInAppStaticModel() : nullptr;
}

TimedOfferConfig NoAdsQualitySealComboController::ReadConfig() const {
    return TimedOfferConfig::Parse(Variable("no_ads_quality_combo_config"), "no_offer");
}

bool NoAdsQualitySealComboController::CanOpen() const {
    // Opens at the same number of videos as the offer of no ads alone.
    return _noAdsSale->HasSeenEnoughAdsForNoAds();
}

} // namespace game
