/*
 * Decides whether a player may see a season sale: the record must exist, its requirements must be
 * met and nothing may exclude it.
 */
#include "game/features/offers/season_sales/GalvoraSeasonSaleParameterChecker.h"

#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/offers/season_sales/SeasonSaleStaticModel.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(GalvoraSeasonSaleParameterChecker) {
    INJECT(_staticModel, _dynamicModel, _marketSystem, _noAdsSale);
}

bool GalvoraSeasonSaleParameterChecker::IsSaleAvailableForUser(const std::string& saleId) const {
    const Ref<GalvoraSeasonSaleStaticModel> sale = _staticModel->GetSeasonSale(saleId);
    // The null check comes first because the later terms read the record.
    return sale && _marketSystem->UserMeetRequirements(sale->requirement_parameters, sale->requirement_values) &&
           !IsSaleExcluded(*sale);
}

/// A sale of no-ads also waits until the player has met that offer.
bool GalvoraSeasonSaleParameterChecker::IsSaleExcluded(const SeasonSaleStaticModel& sale) const {
    if (sale.exclude_parameters.Any([this](const std::string& id) { return Owns(id); })) {
        return true;
    }
    // Reached when none of the listed research is owned. A sale that lists the no-ads research
    // stays excluded until the offer has been shown and enough ads were seen; either alone is not
    // enough.
    return sale.exclude_parameters.Contains(NoAdsSaleController::NoAdsResearchID) &&
           !(_noAdsSale->hasShownOffer() && _noAdsSale->HasSeenEnoughAdsForNoAds());
}

bool GalvoraSeasonSaleParameterChecker::Owns(const std::string& researchId) const {
    const Ref<PremiumResearchDynamicModel> research = _dynamicModel->GetPremiumResearch(researchId);
    // Tokens count too: level 0 with 1 token is owned, while level 0 with none is not.
    return research && (research->level > 0 || research->tokens > 0);
}

} // namespace game
