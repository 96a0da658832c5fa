/*
 * Checks and takes payment around the construction system, which itself only tracks and completes
 * the work. Starting runs from the affordability check through the currency deductions to
 * StartConstruction. Finishing early prices the remaining time in gems, then hands the spending
 * service a callback that completes the rides. The single and the finish-all purchase share
 * FinishForGems and differ in their zones, price and spending context.
 */
#include "game/park/construction/ConstructionTimeUseCases.h"

#include "engine/core/locale/Format.h"
#include "game/park/construction/IConstructionTimeDataProvider.h"
#include "game/park/construction/IConstructionTimeSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/IPremiumCurrencyController.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/ui/waiting/GemSpendingService.h"

namespace game {

DESCRIBE(ConstructionTimeUseCases) {
    INJECT(_gemSpending, _constructionTimeSystem, _dataProvider, _currenciesSystem);
}

bool ConstructionTimeUseCases::CanPurchaseStartConstruction(const std::string& zone, bool setPrice, double priceToSet,
                                                            int levelsAmount) const {
    const IConstructionTimeDataProvider& data = *_dataProvider;
    switch (_constructionTimeSystem->GetConstructionTypeToStart(zone, levelsAmount)) {
    case eConstructionType::FIRST_BUILD:
        // A first build needs both currencies at once: discovery points for the research and
        // enough money for the ride's price.
        return data.HasResearchTokens(data.GetFirstBuildResearchCost(zone)) &&
               data.GetGeneratorLevelUpPrice(zone, setPrice, priceToSet) <=
                   data.GetMoneyAmountForGeneratorPurchase(zone);
    case eConstructionType::MILESTONE:
        // Only discovery points are checked, since the level gained at the end of a milestone
        // costs no money.
        return data.HasResearchTokens(
            data.GetConstructionMilestoneResearchCost(zone, data.GetMilestoneBlockingNextLevel(zone)));
    default:
        return false;
    }
}

bool ConstructionTimeUseCases::TryToPurchaseStartConstruction(const std::string& zone, bool setPrice, double priceToSet,
                                                              int levelsAmount) {
    // Both purchase helpers deduct without checking funds again, so they must be reached only
    // through this test.
    if (!CanPurchaseStartConstruction(zone, setPrice, priceToSet, levelsAmount)) {
        return false;
    }
    if (_constructionTimeSystem->GetConstructionTypeToStart(zone, levelsAmount) == eConstructionType::FIRST_BUILD) {
        return TryPurchaseAndStartFirstBuildConstruction(zone, setPrice, priceToSet, levelsAmount);
    }
    return TryPurchaseAndStartMilestoneConstruction(zone, levelsAmount);
}

bool ConstructionTimeUseCases::TryPurchaseAndStartFirstBuildConstruction(const std::string& zone, bool setPrice,
                                                                         double priceToSet, int levelsAmount) {
    // Costs and duration are read before anything is paid or started, because a start without
    // waiting time raises the ride's level within the call, and later answers could be for the new
    // level.
    const int researchCost = _dataProvider->GetFirstBuildResearchCost(zone);
    const int seconds = _dataProvider->GetFirstBuildDurationSeconds(zone);
    const double price = _dataProvider->GetGeneratorLevelUpPrice(zone, setPrice, priceToSet);
    const std::string payingIsland = _dataProvider->GetGeneratorBuildCostIslandId(zone);

    // The money comes off before StartConstruction, whose save then covers payment and
    // construction together. An empty island id is passed on as no island.
    _currenciesSystem->Subtract(CurrencyIds::Money, price, {zone, "BUILD", "FIRST_BUILD_CONSTRUCTION"},
                                payingIsland.empty() ? std::nullopt : std::optional(payingIsland));
    _currenciesSystem->Subtract(ResourceUtils::ToStaticId(eResource::DISCOVERY_POINTS), researchCost,
                                {zone, "FIRST_BUILD_RESEARCH"});
    return _constructionTimeSystem->StartConstruction(zone, researchCost, seconds, levelsAmount);
}

bool ConstructionTimeUseCases::TryPurchaseAndStartMilestoneConstruction(const std::string& zone, int levelsAmount) {
    // Always a real milestone here, because the type to start is MILESTONE only when one blocks
    // the next level.
    const int milestone = _dataProvider->GetMilestoneBlockingNextLevel(zone);
    const int researchCost = _dataProvider->GetConstructionMilestoneResearchCost(zone, milestone);
    const int seconds = _dataProvider->GetConstructionMilestoneDurationSeconds(zone, milestone);

    _currenciesSystem->Subtract(ResourceUtils::ToStaticId(eResource::DISCOVERY_POINTS), researchCost,
                                {zone, "CONSTRUCTION_MILESTONE_RESEARCH"});
    return _constructionTimeSystem->StartConstruction(zone, researchCost, seconds, levelsAmount);
}

int ConstructionTimeUseCases::GetFinishConstructionWithGemsCost(const std::string& zone) const {
    return _constructionTimeSystem->GetConstructionGemsCost(zone);
}

// Calls `onFail` without trying to spend when nothing is in progress or the gems are short.
void ConstructionTimeUseCases::FinishConstructionWithGems(const std::string& zone, const Action<>& onSuccess,
                                                          const Action<>& onFail) {
    const eConstructionType type = _constructionTimeSystem->GetConstructionTypeInProgress(zone);
    const int gems = GetFinishConstructionWithGemsCost(zone);
    if (type == eConstructionType::NONE || !_dataProvider->CanAffordGems(gems)) {
        onFail();
        return;
    }
    // The spending context names the zone and the kind, for example FIRST_BUILD_CONSTRUCTION or
    // MILESTONE_CONSTRUCTION.
    FinishForGems({zone}, gems, {zone, Format("{0}_CONSTRUCTION", EnumName(type))}, onSuccess, onFail);
}

List<std::string> ConstructionTimeUseCases::GetCurrentIslandZonesInConstruction() const {
    return _dataProvider->GetCurrentIslandAttractionRideIds().Where(
        [this](const std::string& zone) { return _constructionTimeSystem->IsConstructionInProgress(zone); });
}

// Converts each ride's time separately and adds up the gems, so two rides costing 3 and 5 come to
// 8. No ride in construction gives 0.
int ConstructionTimeUseCases::GetFinishAllConstructionsWithGemsCost() const {
    int gems = 0;
    for (const std::string& zone : GetCurrentIslandZonesInConstruction()) {
        gems += GetFinishConstructionWithGemsCost(zone);
    }
    return gems;
}

bool ConstructionTimeUseCases::CanPurchaseFinishAllConstructionsWithGems() const {
    const int gems = GetFinishAllConstructionsWithGemsCost();
    // A total of 0 is refused, so finishing all with nothing to finish ends in `onFail` instead of
    // an empty success.
    return gems > 0 && _dataProvider->CanAffordGems(gems);
}

void ConstructionTimeUseCases::TryToPurchaseFinishAllConstructionsWithGems(const Action<>& onSuccess,
                                                                           const Action<>& onFail) {
    if (!CanPurchaseFinishAllConstructionsWithGems()) {
        onFail();
        return;
    }
    FinishForGems(GetCurrentIslandZonesInConstruction(), GetFinishAllConstructionsWithGemsCost(),
                  {"ALL_CONSTRUCTIONS_ACCELERATION"}, onSuccess, onFail);
}

void ConstructionTimeUseCases::FinishForGems(const List<std::string>& zones, int gems, const List<std::string>& context,
                                             const Action<>& onSuccess, const Action<>& onFail) {
    // Holds its own copies of the zones and of `onSuccess`, so they remain valid if the callback
    // runs after this method has returned. A ride the tick has completed in the meantime is passed
    // over by CompleteConstruction, and `onSuccess` is still called.
    const auto complete = [this, zones, onSuccess] {
        for (const std::string& zone : zones) {
            _constructionTimeSystem->CompleteConstruction(zone, /*acceleratedWithGems=*/true);
        }
        onSuccess();
    };
    _gemSpending->Spend(gems, context, {this, complete}, onFail);
}

} // namespace game
