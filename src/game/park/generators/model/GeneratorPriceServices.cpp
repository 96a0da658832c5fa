/*
 * Computes the prices of levels, speed levels and salary entries from a generator's record and the
 * state of the island. For level and speed prices, the ForLevel methods look up the evolution
 * multipliers and pass them on to the plain methods, which callers can also use directly with
 * neutral multipliers to get a floor. Both share one growth formula that rounds its result, while
 * salary prices come from a list and stay unrounded.
 */
#include "game/park/generators/model/GeneratorPriceServices.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/kernel/format/NumberExtensions.h"
#include "game/park/bonuses/BonusesConstants.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/currencies/costs/ICostRebalanceService.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/market/MarketSystem.h"

namespace game {

namespace {

constexpr int PriceFigures = 3;

double GrownPrice(double firstPrice, double growth, int level, double multiplier) {
    // Level 1 has exponent 0 and so costs the first price. With 100, growth 0.1 and multiplier 1,
    // level 3 costs 100 * 1.21 = 121.
    return RoundPrice(firstPrice * std::pow(1 + growth, level - 1) * multiplier);
}

} // namespace

// Only positive, finite prices are rounded. A negative one becomes 0, and infinity comes back
// unchanged.
double RoundPrice(double price) {
    // Bonuses can take more than the whole of a price; the generator's floor then decides what it costs.
    return price > 0 && std::isfinite(price) ? RoundToMostSignificantFigures(price, PriceFigures)
                                             : std::max(price, 0.0);
}

double GeneratorLevelUpPriceService::GetLevelUpPriceForLevel(int level, const std::string& generatorId,
                                                             const GeneratorStaticModelBase& staticModel,
                                                             const MarketModel& marketModel,
                                                             double researchMultiplier) const {
    const int evolution = marketModel.currentIslandModel()->evolution;
    return GetLevelUpPrice(level, generatorId, staticModel, marketModel, researchMultiplier,
                           ArrayUtils::SafeGet(staticModel.build_cost_evolution_multi, evolution),
                           ArrayUtils::SafeGet(staticModel.base_cost_evolution_multi, evolution));
}

double GeneratorLevelUpPriceService::GetLevelUpPrice(int level, const std::string& generatorId,
                                                     const GeneratorStaticModelBase& staticModel,
                                                     const MarketModel& marketModel, double researchMultiplier,
                                                     float buildCostMultiplier, float baseCostMultiplier) const {
    const IslandModel& island = *marketModel.currentIslandModel();
    // The build has a cost of its own and takes neither growth nor the island's cost multiplier:
    // 500 * 1.2 * 0.9 = 540.
    if (level == 0) {
        return staticModel.GetBuildCost(island.evolution) * buildCostMultiplier * researchMultiplier;
    }
    // All multipliers go in before the rounding. Base cost 100, growth 0.1, level 3, island
    // multiplier 2 and research 0.9 give 217.8, so 218.
    return GrownPrice(staticModel.GetBaseCost(island.evolution) * baseCostMultiplier,
                      staticModel.GetGrowCost(island.evolution), level, island.costMultiplier * researchMultiplier);
}

double GeneratorSpeedLevelUpPriceService::GetSpeedLevelUpPriceForLevel(int level, const std::string& generatorId,
                                                                       const GeneratorStaticModelBase& staticModel,
                                                                       const MarketModel& marketModel,
                                                                       double researchMultiplier) const {
    const int evolution = marketModel.currentIslandModel()->evolution;
    return GetSpeedLevelUpPrice(level, generatorId, staticModel, marketModel, researchMultiplier,
                                ArrayUtils::SafeGet(staticModel.base_cost_evolution_multi, evolution));
}

double GeneratorSpeedLevelUpPriceService::GetSpeedLevelUpPrice(int level, const std::string& generatorId,
                                                               const GeneratorStaticModelBase& staticModel,
                                                               const MarketModel& marketModel,
                                                               double researchMultiplier,
                                                               float baseCostMultiplier) const {
    // Speed levels count from 1. Without this check, level 0 would get the exponent -1 and a price
    // below the first one.
    if (level < 1) {
        return 0;
    }
    // Base cost and growth are the same for every evolution here; only baseCostMultiplier brings
    // the evolution in.
    return GrownPrice(staticModel.speed_base_cost * baseCostMultiplier, staticModel.speed_grow_cost, level,
                      marketModel.currentIslandModel()->costMultiplier * researchMultiplier);
}

DESCRIBE(GeneratorSalaryPriceService) {
    // The other two services take all they need as arguments; this one asks these systems on each
    // call.
    INJECT(_marketSystem, _costRebalanceService, _bonusesSystem);
}

double GeneratorSalaryPriceService::GetSalaryPrice(int index, const GeneratorStaticModelBase& staticModel,
                                                   bool applyCostMultiplier) const {
    double multiplier = 1;
    if (applyCostMultiplier) {
        const float reduction = _bonusesSystem->GetGlobalBonus(BonusesConstants::GENERAL_COST_REDUCTION_BONUS_ID);
        // The reduction scales the cost multiplier: 0.8 with a reduction of 0.1 gives 0.72.
        multiplier = _costRebalanceService->GetCostMultiplier() * (1 - reduction);
    }
    const int evolution = _marketSystem->CurrentIslandModel()->evolution;
    // The index must lie within the list, as it is not checked here. The result stays unrounded,
    // so NextLevelQueueCost can apply its research first and round once.
    return multiplier * staticModel.salary_price[index] *
           ArrayUtils::SafeGet(staticModel.base_cost_evolution_multi, evolution);
}

} // namespace game
