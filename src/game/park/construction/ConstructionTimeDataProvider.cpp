/*
 * Answers the construction feature's questions about rides, prices, currencies and server time.
 * For a zone, the market system usually finds the generator model, and Ask or a short null check
 * turns a missing one into a neutral answer such as 0, false or an empty string. Questions that
 * name an island search the market model instead, so they are not tied to the current island.
 * Milestone cost and duration share one lookup. The installer function at the end binds the class
 * to its interface.
 */
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/server/ServerTimeController.h"
#include "game/park/construction/ConstructionTimeServicesInstaller.h"
#include "game/park/construction/IConstructionTimeDataProvider.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/IPremiumCurrencyController.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/currencies/conversion/IConversorsService.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"

namespace game {

/// Reads the market, the currencies and the server's clock.
class ConstructionTimeDataProvider : public IConstructionTimeDataProvider {
    using Ride = GeneratorModelBase;

    /// Asks a zone's generator, by a member or a function.
    template <class Question, class Answer = std::remove_cvref_t<std::invoke_result_t<Question, const Ride&>>>
    Answer Ask(Zone zone, Question question, std::type_identity_t<Answer> withoutGenerator = {}) const {
        const Ref<Ride> ride = _marketSystem->GetGeneratorModel(zone);
        // invoke accepts both a data member and a function. Reading a data member yields a const
        // reference, which the Answer type strips, so Ask hands back a copy:
        // firstBuildConstructionEndTimestamp becomes a plain int. The type_identity_t around the
        // fallback keeps it out of deduction, so Answer comes from the question alone, and a
        // caller that gives no fallback gets 0, false or an empty string.
        return ride ? std::invoke(question, *ride) : withoutGenerator;
    }

public:
    static void Describe(Type<ConstructionTimeDataProvider>& type);

    bool IsConstructionTimeEnabled() const override { return TestABUtils::ConstructionTime(); }
    int GetServerTimestamp() const override { return _serverTime->GetServerTimestamp(); }

    List<std::string> GetIslandIds() const override {
        // Before the market has a model there are no islands to name, so callers can simply loop
        // over an empty list.
        return _marketSystem->Model() ? _marketSystem->Model()->islands.Keys() : List<std::string>();
    }
    List<std::string> GetAttractionRideIds(const std::string& islandId) const override {
        return RideIdsOf(FindIsland(islandId));
    }
    List<std::string> GetCurrentIslandAttractionRideIds() const override {
        return RideIdsOf(_marketSystem->CurrentIslandModel());
    }
    std::optional<ConstructionTimeGeneratorPersistentData> TryGetConstructionState(const std::string& islandId,
                                                                                   Zone zone) const override;

    bool HasGenerator(Zone zone) const override { return static_cast<bool>(_marketSystem->GetGeneratorModel(zone)); }
    bool HasGeneratorController(Zone zone) const override {
        return _marketSystem->CurrentIslandModel()->generatorControllers.Contains(zone);
    }
    bool IsAttractionRide(Zone zone) const override { return Ask(zone, &Ride::IsAttractionRide); }
    int GetGeneratorLevel(Zone zone) const override { return Ask(zone, &Ride::Level); }
    bool CanPerformLevelUp(Zone zone, int levelsAmount) const override {
        const Ref<Ride> ride = _marketSystem->GetGeneratorModel(zone);
        return ride && _marketSystem->CanPerformLevelUpWithoutConstructionCheck(ride, levelsAmount);
    }

    bool RequiresFirstBuildConstruction(Zone zone) const override {
        return Ask(zone, &Ride::RequiresFirstBuildConstruction);
    }
    bool IsFirstBuildConstructionInProgress(Zone zone) const override {
        return Ask(zone, &Ride::IsFirstBuildConstructionInProgress);
    }
    int GetFirstBuildConstructionEndTimestamp(Zone zone) const override {
        return Ask(zone, &Ride::firstBuildConstructionEndTimestamp);
    }
    int GetFirstBuildConstructionRemainingTime(Zone zone) const override {
        return Ask(zone, &Ride::GetFirstBuildConstructionRemainingTime);
    }
    int GetFirstBuildResearchCost(Zone zone) const override {
        // A negative cost in the static data counts as none: -5 becomes 0, while 20 stays 20.
        return Ask(zone,
                   [](const Ride& ride) { return std::max(ride.staticModel->first_build_research_token_cost, 0); });
    }
    int GetFirstBuildDurationSeconds(Zone zone) const override {
        return Ask(zone, [](const Ride& ride) {
            return std::max(ride.staticModel->first_build_construction_duration_seconds, 0);
        });
    }

    int GetBlockingConstructionMilestoneLevel(Zone zone, int currentLevel, int targetLevel) const override {
        const Ref<Ride> ride = _marketSystem->GetGeneratorModel(zone);
        // Without a ride the answer is NoMilestone and not 0, since 0 is a number that a milestone
        // level could have.
        return ride ? ride->GetBlockingConstructionMilestoneLevel(currentLevel, targetLevel) : NoMilestone;
    }
    bool IsConstructionMilestoneInProgress(Zone zone) const override {
        return Ask(zone, &Ride::IsConstructionMilestoneInProgress);
    }
    int GetConstructionMilestoneInProgressLevel(Zone zone) const override {
        // Needs its own fallback, because the default of 0 would read as a milestone at level 0
        // under construction.
        return Ask(zone, &Ride::constructionMilestoneInProgressLevel, NoMilestone);
    }
    int GetConstructionMilestoneEndTimestamp(Zone zone) const override {
        return Ask(zone, &Ride::constructionMilestoneEndTimestamp);
    }
    int GetConstructionMilestoneRemainingTime(Zone zone) const override {
        return Ask(zone, &Ride::GetConstructionMilestoneRemainingTime);
    }
    int GetConstructionMilestoneResearchCost(Zone zone, int milestoneLevel) const override {
        return GetMilestone(zone, milestoneLevel).researchCost;
    }
    int GetConstructionMilestoneDurationSeconds(Zone zone, int milestoneLevel) const override {
        return GetMilestone(zone, milestoneLevel).seconds;
    }

    double GetGeneratorLevelUpPrice(Zone zone, bool setPrice, double priceToSet) const override {
        // The price counts from the ride's present level. A 0 may also mean that the zone has no
        // generator, so it is no proof of a free level.
        const Ref<Ride> ride = _marketSystem->GetGeneratorModel(zone);
        return ride ? _marketSystem->GetPriceToLevelUpGenerator(setPrice, priceToSet, ride, ride->Level()) : 0;
    }
    std::string GetGeneratorBuildCostIslandId(Zone zone) const override { return Ask(zone, &Ride::BuildCostType); }
    double GetMoneyAmountForGeneratorPurchase(Zone zone) const override {
        const Ref<Ride> ride = _marketSystem->GetGeneratorModel(zone);
        return ride ? _marketSystem->GetCurrentMoneyToCheck(ride) : 0;
    }
    bool HasResearchTokens(int amount) const override {
        // Inclusive: 5 tokens are enough for a cost of 5.
        return _currenciesSystem->GetAmount(ResourceUtils::ToStaticId(eResource::DISCOVERY_POINTS)) >= amount;
    }
    int GetAmountNeededToConvertGemsToOfflineTime(int seconds) const override {
        return _conversorsService->GetAmountNeededToConvert(CurrencyIds::Gems, "OFFLINE_TIME", seconds);
    }
    bool CanAffordGems(int amount) const override {
        const auto gems = _currenciesSystem->GetPremiumCurrencyController(CurrencyIds::Gems);
        // Amounts of 0 or less are affordable even when there is no gem controller; a price of 1
        // or more needs one that agrees.
        return amount < 1 || (gems && gems->CanAffordPremiumPrice(amount));
    }

private:
    // Zeros stand for a milestone that could not be found.
    struct Milestone {
        int researchCost = 0;
        int seconds = 0;
    };

    Ref<IslandModel> FindIsland(const std::string& islandId) const {
        // Null both for a market without a model and for an unknown id, so callers need just one
        // check.
        return _marketSystem->Model() ? _marketSystem->Model()->islands.GetOr(islandId) : nullptr;
    }
    static List<std::string> RideIdsOf(const Ref<IslandModel>& island);
    Milestone GetMilestone(Zone zone, int level) const;

    Inject<MarketSystem> _marketSystem;
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<IConversorsService> _conversorsService;
    Inject<ServerTimeController> _serverTime;
};

DESCRIBE(ConstructionTimeDataProvider) {
    INJECT(_marketSystem, _currenciesSystem, _conversorsService, _serverTime);
}

std::optional<ConstructionTimeGeneratorPersistentData>
ConstructionTimeDataProvider::TryGetConstructionState(const std::string& islandId, Zone zone) const {
    const Ref<IslandModel> island = FindIsland(islandId);
    // Looks in the named island's own zones and not through GetGeneratorModel, which takes no
    // island. That lets the save gather the rides of each island in turn.
    const Ref<Ride> ride = island ? island->zones.GetOr(zone) : nullptr;
    if (!ride) {
        return std::nullopt;
    }
    // The values fill the record by position, so their order has to match the declaration of its
    // fields. The milestone level and its end time are both int, and swapping them would still
    // compile.
    return ConstructionTimeGeneratorPersistentData{
        ride->firstBuildResearchCompleted, ride->firstBuildConstructionEndTimestamp,
        ride->constructionMilestonesResearched, ride->constructionMilestoneInProgressLevel,
        ride->constructionMilestoneEndTimestamp};
}

List<std::string> ConstructionTimeDataProvider::RideIdsOf(const Ref<IslandModel>& island) {
    if (!island) {
        return {};
    }
    return island->zones.Keys().Where([&](Zone zone) { return island->zones.At(zone)->IsAttractionRide(); });
}

ConstructionTimeDataProvider::Milestone ConstructionTimeDataProvider::GetMilestone(Zone zone, int level) const {
    Milestone milestone;
    const Ref<Ride> ride = _marketSystem->GetGeneratorModel(zone);
    const bool isKnown =
        ride && ride->TryGetConstructionMilestoneData(level, milestone.researchCost, milestone.seconds);
    // A failed lookup may have touched the values passed to it, so a fresh Milestone is returned
    // in their place.
    return isKnown ? milestone : Milestone();
}

void ConstructionTimeServicesInstaller::InstallDataProvider(Container& container) {
    // The class is defined in this source file, so its binding has to be made here too, for
    // InstallBindings to call.
    container.Bind<IConstructionTimeDataProvider>().To<ConstructionTimeDataProvider>();
}

} // namespace game
