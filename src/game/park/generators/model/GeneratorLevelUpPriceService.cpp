/*
 * Works out what a ride's next level costs from its static record, the island's evolution and the
 * research multiplier. GetLevelUpPriceForLevel looks up the record's two multipliers for that
 * evolution and hands them to GetLevelUpPrice, which does the sum for both entry points. Neither
 * method uses generatorId or keeps any state.
 */
#include "game/park/generators/model/GeneratorLevelUpPriceService.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/generators/model/PriceFormulas.h"
#include "game/park/model/IslandModel.h"

namespace game {

double GeneratorLevelUpPriceService::GetLevelUpPriceForLevel(int level, const std::string& generatorId,
                                                             const GeneratorStaticModelBase& staticModel,
                                                             const IslandModel& island,
                                                             double researchMultiplier) const {
    return GetLevelUpPrice(level, generatorId, staticModel, island, researchMultiplier,
                           ArrayUtils::SafeGet(staticModel.build_cost_evolution_multi, island.evolution),
                           ArrayUtils::SafeGet(staticModel.base_cost_evolution_multi, island.evolution));
}

double GeneratorLevelUpPriceService::GetLevelUpPrice(int level, const std::string& generatorId,
                                                     const GeneratorStaticModelBase& staticModel,
                                                     const IslandModel& island, double researchMultiplier,
                                                     float buildCostMultiplier, float baseCostMultiplier) const {
    // The build ignores baseCostMultiplier and the island's costMultiplier: a build cost of 100
    // with a build multiplier of 1.5 and a research multiplier of 0.5 gives 75.
    if (level == 0) {
        return staticModel.GetBuildCost(island.evolution) * buildCostMultiplier * researchMultiplier;
    }
    return GrownPrice(staticModel.GetBaseCost(island.evolution) * baseCostMultiplier,
                      staticModel.GetGrowCost(island.evolution), level, island.costMultiplier * researchMultiplier);
}

} // namespace game
