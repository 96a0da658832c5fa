/*
 * Works out an island's progress, the order of its rides and its income. The models in zones and
 * the controllers in generatorControllers share the same ids, and an ordinary ride earns only when
 * it has both. CreateShopsCache has to run once zones is filled, because the ride lookups and the
 * entrances' ticket price read the shops list rather than zones. Income is the sum of car park,
 * entrances and rides, all worked out under the same multipliers.
 */
#include "game/park/model/IslandModel.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/kernel/time/TimeUtils.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/visitors/parking/ParkingController.h"

namespace game {

namespace {

bool IsBuilt(const Ref<GeneratorModelBase>& generator) {
    return generator && generator->IsBuilt();
}

// Income by the minute from one run: a production of 5 with a capacity of 4 and a run of 30
// seconds gives 5 * 4 * 60 / 30 = 40. The run must last longer than zero.
double RideProfit(const GeneratorModelBase& ride, const IslandModel::Multipliers& config, float runSeconds) {
    return ride.GetCurrentProduction(config) * ride.GetClientsCapacity() * TimeUtils::SECONDS_IN_MINUTE / runSeconds;
}

/// Leaves only the multipliers of the generators' own tiers.
IslandModel::Multipliers NoBonusAtAll() {
    // Everything is switched off first and production switched on last; in the other order
    // DisableAll would wipe it out again.
    IslandModel::Multipliers config;
    config.DisableAll();
    config.commonConfig.DisableAll();
    config.categoryConfig.DisableAll();
    config.categoryConfig.production = true;
    return config;
}

} // namespace

// Progress.

float IslandModel::CalculateIslandProgress() const {
    // The car park is measured against the employees that can be bought, other generators against
    // their top level. A ride at 10 of 25 and a car park at 3 of 5 give 13 / 30, about 0.43. With
    // nothing to count the result is 0, so such an island is not maxed.
    int levels = 0;
    int maxLevels = 0;
    for (const auto& [zone, generator] : zones) {
        if (!generator->IsGeneratorPremium()) {
            levels += generator->Level();
            maxLevels += generator->IsParking() ? generator->MaxBuyableEmployees() : generator->MaxLevel();
        }
    }
    return maxLevels > 0 ? static_cast<float>(levels) / static_cast<float>(maxLevels) : 0;
}

// IsMaxed comes last because it walks through all the zones; the cheaper tests usually settle the
// matter first.
bool IslandModel::CanClaimIslandFinishReward() const {
    return HasIslandFinishReward() && !claimedFinishReward && LastEvolutionReached() && IsMaxed();
}

// The car park and the entrances.

Ref<GeneratorModelCommon> IslandModel::ParkingModel() const {
    return zones.GetOr(staticModel->parking).As<GeneratorModelCommon>();
}

void IslandModel::SetParkingModel(const Ref<GeneratorModelCommon>& parking) {
    zones.Set(staticModel->parking, parking);
}

// Null while the car park has no controller, so callers must test it.
Ref<ParkingController> IslandModel::parkingController() const {
    return generatorControllers.GetOr(staticModel->parking).As<ParkingController>();
}

// Counts the entrances whether they are built or not.
int IslandModel::MaxCashiers() const {
    return zones.Values().CountIf([](const auto& generator) { return generator->IsEntrance(); });
}

// The rides.

void IslandModel::CreateShopsCache() {
    // This is a snapshot: a ride put into zones later is missing from the list until it is built
    // again. The sort gives the order that the next and previous searches follow.
    shops = zones.Values().Where([](const auto& generator) { return generator->IsAttractionRide(); });
    shops.SortBy([](const auto& shop) { return shop->Arena(); });
}

int IslandModel::ShopsBuiltCount() const {
    return shops.CountIf(IsBuilt);
}

int IslandModel::GetIndexOfShop(const std::string& shopId) const {
    return shops.FindIndex([&](const auto& shop) { return shop->id == shopId; });
}

Ref<GeneratorModelBase> IslandModel::GetShop(int index) const {
    return shops.HasIndex(index) ? shops[index] : nullptr;
}

// Premium rides are filtered out before the index is applied. If the second of four rides is
// premium and left out, index 1 gives the third.
std::string IslandModel::GetShopIdByIndex(int index, bool includePremium) const {
    const auto candidates =
        shops.Where([&](const auto& shop) { return includePremium || !shop->IsGeneratorPremium(); });
    return candidates.IsEmpty() ? std::string() : ArrayUtils::SafeGet(candidates, index)->id;
}

// Differs from GetIndexOfShop once a ride is unbuilt: with the first and third of three built, the
// third has index 1 here and 2 there.
int IslandModel::GetBuiltIndexOfGenerator(const std::string& generatorId) const {
    return shops.Where(IsBuilt).FindIndex([&](const auto& shop) { return shop->id == generatorId; });
}

Ref<GeneratorModelBase> IslandModel::GetNextBuiltShop(int index) const {
    // A negative index, such as that of an unknown ride, ends the search at once; otherwise -1
    // would start it at the first ride.
    for (int next = index + 1; index >= 0 && next < shops.Count(); ++next) {
        if (shops[next]->IsBuilt()) {
            return shops[next];
        }
    }
    return nullptr;
}

Ref<GeneratorModelBase> IslandModel::GetNextBuiltShop(const Ref<GeneratorModelBase>& shop) const {
    return shop ? GetNextBuiltShop(GetIndexOfShop(shop->id)) : nullptr;
}

Ref<GeneratorModelBase> IslandModel::GetPreviousBuiltShop(int index) const {
    // An index past the end starts at the last ride: with 5 rides, 9 becomes 5 - 1 = 4. A negative
    // index finds nothing.
    for (int previous = std::min(index, shops.Count()) - 1; previous >= 0; --previous) {
        if (shops[previous]->IsBuilt()) {
            return shops[previous];
        }
    }
    return nullptr;
}

Ref<GeneratorModelBase> IslandModel::GetPreviousBuiltShop(const Ref<GeneratorModelBase>& shop) const {
    return shop ? GetPreviousBuiltShop(GetIndexOfShop(shop->id)) : nullptr;
}

// Income.

double IslandModel::TotalProductionPerSecond() const {
    return TotalProductionPerMinute() / TimeUtils::SECONDS_IN_MINUTE;
}

double IslandModel::TotalProductionPerMinuteWithoutDraftBoosters() const {
    return CalculateIslandProductionPerMinute({.draftBoosters = false});
}

double IslandModel::TotalProductionPerMinuteWithoutDraftBoostersWithoutVideo() const {
    // Multipliers that are not named here keep their defaults.
    return CalculateIslandProductionPerMinute({.commonConfig = {.video = false}, .draftBoosters = false});
}

double IslandModel::TotalProductionPerMinuteNoBonusAtAll() const {
    return CalculateIslandProductionPerMinute(NoBonusAtAll());
}

double IslandModel::TotalProductionPerMinuteNoBonusAtAllWithEvolution() const {
    Multipliers config = NoBonusAtAll();
    // Puts the market multiplier back on top of the production that NoBonusAtAll leaves on.
    config.categoryConfig.market = true;
    return CalculateIslandProductionPerMinute(config);
}

double IslandModel::CalculateIslandProductionPerMinute(const Multipliers& config) const {
    return CalculateParkingProfits(config) + CalculateEntryProfits(config) + CalculateRidesProfits(config);
}

double IslandModel::CalculateParkingProfits(const Multipliers& config) const {
    const Ref<ParkingController> parking = parkingController();
    return parking ? parking->GetGoldPerSec(config) * TimeUtils::SECONDS_IN_MINUTE : 0;
}

/// Each open lane at its own price.
double IslandModel::CalculateEntryProfits(const Multipliers& config) const {
    double profits = 0;
    for (const std::string& zone : staticModel->security) {
        const auto lane = zones.GetOr(zone).As<GeneratorModelCommon>();
        if (IsBuilt(lane)) {
            // The ticket price depends on how many rides are built, so building a ride can change
            // what the entrances earn. Lanes that are missing or unbuilt add nothing.
            profits += lane->GetTicketCost(ShopsBuiltCount(), config) * lane->ClientsPerMinute();
        }
    }
    return profits;
}

double IslandModel::CalculateRidesProfits(const Multipliers& config) const {
    double profits = 0;
    for (const auto& [zone, generator] : zones) {
        // GetRideProfit gives 0 for anything but a built ride, so the car park and the entrances
        // in zones are not counted a second time in the island's total.
        profits += GetRideProfit(generator, config);
    }
    if (TestABUtils::CarnivalRevamp()) {
        for (const Ref<GeneratorModelBase>& ride : tokenGenerators) {
            profits += GetTokenRideProfit(ride, config);
        }
    }
    return profits;
}

double IslandModel::GetShopProfit(const Ref<GeneratorModelBase>& generator, const Multipliers& config) const {
    // Also catches null, so the calls below can read the generator.
    if (!IsBuilt(generator)) {
        return 0;
    }
    if (generator->IsAttractionRide()) {
        return generator->IsGeneratorToken() ? GetTokenRideProfit(generator, config) : GetRideProfit(generator, config);
    }
    if (generator->IsParking()) {
        return CalculateParkingProfits(config);
    }
    return generator->IsEntrance() ? CalculateEntryProfits(config) : 0;
}

// The length of a run is read from the controller's view, so a built ride without a controller
// counts as 0.
double IslandModel::GetRideProfit(const Ref<GeneratorModelBase>& generator, const Multipliers& config) const {
    if (!IsBuilt(generator) || !generator->IsAttractionRide()) {
        return 0;
    }
    const Ref<GeneratorControllerBase> controller = generatorControllers.GetOr(generator->id);
    return controller ? RideProfit(*generator, config, controller->View()->GetAmusementAnimationDuration()) : 0;
}

// Takes the length of a run from the model, so it needs no entry in generatorControllers, unlike
// GetRideProfit.
double IslandModel::GetTokenRideProfit(const Ref<GeneratorModelBase>& generator, const Multipliers& config) const {
    // Until its controller has measured a run, it has no duration to divide by.
    if (!IsBuilt(generator) || !generator->IsAttractionRide() || generator->amusementAnimationDuration <= 0) {
        return 0;
    }
    return RideProfit(*generator, config, generator->amusementAnimationDuration);
}

} // namespace game
