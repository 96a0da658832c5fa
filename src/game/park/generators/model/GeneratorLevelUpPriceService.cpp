#include "game/park/generators/model/GeneratorLevelUpPriceService.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/generators/model/PriceFormulas.h"
#include "game/park/model/IslandModel.h"
#include "game/park/model/MarketModel.h"

namespace game {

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
    if (level == 0) {
        return staticModel.GetBuildCost(island.evolution) * buildCostMultiplier * researchMultiplier;
    }
    return GrownPrice(staticModel.GetBaseCost(island.evolution) * baseCostMultiplier,
                      staticModel.GetGrowCost(island.evolution), level, island.costMultiplier * researchMultiplier);
}

} // namespace game
