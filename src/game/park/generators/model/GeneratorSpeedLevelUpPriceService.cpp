/*
 * Works out what a speed level costs from the record's base cost and growth, the island's cost
 * multiplier and the caller's research multiplier. One method only looks up the multiplier for the
 * evolution and hands over to the other, which ends in `GrownPrice`, so both round alike.
 */
#include "game/park/generators/model/GeneratorSpeedLevelUpPriceService.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/generators/model/PriceFormulas.h"
#include "game/park/model/IslandModel.h"

namespace game {

double GeneratorSpeedLevelUpPriceService::GetSpeedLevelUpPriceForLevel(int level, const std::string& generatorId,
                                                                       const GeneratorStaticModelBase& staticModel,
                                                                       const IslandModel& island,
                                                                       double researchMultiplier) const {
    return GetSpeedLevelUpPrice(level, generatorId, staticModel, island, researchMultiplier,
                                ArrayUtils::SafeGet(staticModel.base_cost_evolution_multi, island.evolution));
}

double GeneratorSpeedLevelUpPriceService::GetSpeedLevelUpPrice(int level, const std::string& generatorId,
                                                               const GeneratorStaticModelBase& staticModel,
                                                               const IslandModel& island, double researchMultiplier,
                                                               float baseCostMultiplier) const {
    // Levels count from 1; a lower one is free and never reaches the power with a negative
    // exponent.
    if (level < 1) {
        return 0;
    }
    // The first price is not grown: a base of 100 with a growth of 0.5 and multipliers of 1 costs
    // 100 * 1.5 * 1.5 = 225 at level 3. Rounding comes last, after every multiplier.
    return GrownPrice(staticModel.speed_base_cost * baseCostMultiplier, staticModel.speed_grow_cost, level,
                      island.costMultiplier * researchMultiplier);
}

} // namespace game
