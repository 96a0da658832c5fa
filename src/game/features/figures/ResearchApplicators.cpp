/*
 * Carries an owned research into the park by redrawing zones, checking checkouts, reporting the
 * removal of ads or building a ride. PremiumResearchSystem calls Apply on each refresh, after
 * handing over the record. No applicator here reads the level in that record.
 */
#include "game/features/figures/ResearchApplicators.h"

#include "game/park/analytics/IGameAnalyticsCustomDimensionsService.h"
#include "game/park/generators/controllers/GeneratorControllerPremium.h"
#include "game/park/generators/model/GeneratorModelPremium.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/progress_goals/GalvoraProgressGoalsAdapter.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/visitors/checkouts/CheckoutSystem.h"

namespace game {

DESCRIBE(ApplicatorBase) {
    INJECT(_marketSystem);
}

bool ApplicatorBase::IsCurrentIslandEventIsland() const {
    return _marketSystem->IsCurrentIslandEventIsland();
}

void ApplicatorShopVisuals::Apply(const PremiumResearchDynamicModel& owned,
                                  const PremiumResearchStaticModel& research) {
    // In line with CountsOnCurrentIsland, which discounts researches not marked for events while
    // an event island is current.
    if (!IsCurrentIslandEventIsland()) {
        _marketSystem->RefreshZoneVisuals(research.shop);
    }
}

DESCRIBE(ApplicatorEventShopEntranceEarnings) {
    INJECT(_checkoutSystem);
}

void ApplicatorEventShopEntranceEarnings::Apply(const PremiumResearchDynamicModel& owned,
                                                const PremiumResearchStaticModel& research) {
    _checkoutSystem->CheckSpecialCheckouts();
}

DESCRIBE(ApplicatorNoAds) {
    INJECT(_progressGoalsAdapter, _progressGoalsExtraData, _customDimensionsService);
}

void ApplicatorNoAds::Apply(const PremiumResearchDynamicModel& owned, const PremiumResearchStaticModel& research) {
    _progressGoalsAdapter->SendNoAdsConverted();
    _progressGoalsExtraData->SetIsNoAdsCovertedToTrue();
    _customDimensionsService->UpdateDimension01();
}

void ApplicatorPremiumResearchGenerator::Apply(const PremiumResearchDynamicModel& owned,
                                               const PremiumResearchStaticModel& research) {
    const std::string zone = _marketSystem->GetGeneratorIdOnIsland(research.shop);
    const Ref<GeneratorControllerPremium> controller =
        _marketSystem->FindController(zone).As<GeneratorControllerPremium>();
    const Ref<GeneratorModelPremium> ride = _marketSystem->FindModel(zone).As<GeneratorModelPremium>();
    // Stops when the zone has no premium controller or the ride is not bought; the count of built
    // shops is then left alone too.
    if (!controller || !ride->IsPurchased()) {
        return;
    }
    // Only an unbuilt ride gains a level, so refreshing a built one does not raise it again.
    if (!ride->IsBuilt()) {
        ride->SetLevel(ride->Level() + 1);
        controller->BuildOrLevelUp(true);
    }
    // The entrances' prices go by it, and parks were saved in which the ride does not count.
    IslandModel& island = *_marketSystem->CurrentIslandModel();
    // Counted afresh and outside the condition above, so a ride built earlier also corrects the
    // saved number, and repeating it changes nothing.
    island.shopsBuilded = island.ShopsBuiltCount();
}

} // namespace game
