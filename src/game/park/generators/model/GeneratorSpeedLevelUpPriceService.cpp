#include "game/park/generators/model/GeneratorSpeedLevelUpPriceService.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/generators/model/PriceFormulas.h"
#include "game/park/model/MarketModel.h"

namespace game {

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
    if (level < 1) {
        return 0;
    }
    return GrownPrice(staticModel.speed_base_cost * baseCostMultiplier, staticModel.speed_grow_cost, level,
                      marketModel.currentIslandModel()->costMultiplier * researchMultiplier);
}

} // namespace game
