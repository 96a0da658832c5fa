/*
 * Prices one entry of a record's `salary_price`: the listed figure times the multiplier for the
 * island's evolution and, on request, times the rebalanced cost less the global reduction.
 */
#include "game/park/generators/model/GeneratorSalaryPriceService.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/park/bonuses/BonusesConstants.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/currencies/costs/ICostRebalanceService.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/model/IslandModel.h"

namespace game {

DESCRIBE(GeneratorSalaryPriceService) {
    INJECT(_costRebalanceService, _bonusesSystem);
}

double GeneratorSalaryPriceService::GetSalaryPrice(int index, const GeneratorStaticModelBase& staticModel,
                                                   const IslandModel& island, bool applyCostMultiplier) const {
    double multiplier = 1;
    if (applyCostMultiplier) {
        // The bonus is a share of the price: 0.2 leaves 0.8 of the rebalanced cost.
        const float reduction = _bonusesSystem->GetGlobalBonus(BonusesConstants::GENERAL_COST_REDUCTION_BONUS_ID);
        multiplier = _costRebalanceService->GetCostMultiplier() * (1 - reduction);
    }
    // `SafeGet` absorbs an evolution beyond its table, but `index` is used as it comes, so it must
    // lie below `QueueMaxLevel()`.
    return multiplier * staticModel.salary_price[index] *
           ArrayUtils::SafeGet(staticModel.base_cost_evolution_multi, island.evolution);
}

} // namespace game
