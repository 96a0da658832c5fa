// What a generator's levels, speed, employees and queue cost.

#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/park/bonuses/BonusesConstants.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/currencies/costs/ICostRebalanceService.h"
#include "game/park/generators/model/GeneratorLevelUpPriceService.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/model/GeneratorSalaryPriceService.h"
#include "game/park/generators/model/GeneratorSpeedLevelUpPriceService.h"
#include "game/park/generators/model/PriceFormulas.h"

namespace game {

double GeneratorModelBase::GetLevelUpPriceForLevel(int level, bool simulateNextResearch) const {
    const double price = _levelUpPriceService->GetLevelUpPriceForLevel(
        level, id, *staticModel, *island, GetLevelUpBonusMultiplicator(simulateNextResearch));
    // Level 0 is the build. Outside the test its price leaves here without the cost multiplier and
    // without the floor.
    if (level == 0 && !TestABUtils::ShouldApplyCostReductionOnLevel0()) {
        return price;
    }
    // No discount takes a level below what the first one costs without any.
    const double floor = _levelUpPriceService->GetLevelUpPrice(1, id, *staticModel, *island, 1, 1, 1);
    // The floor sets the research and evolution multipliers to 1 but keeps the island's own cost
    // multiplier. A price of 900 with a cost multiplier of 0.5 gives 450, which a floor of 500
    // raises to 500.
    return std::max(price * _costRebalanceService->GetCostMultiplier(), floor);
}

double GeneratorModelBase::GetSpeedLevelUpPriceForLevel(int level, bool simulateNextResearch) const {
    if (!IsAttractionRide()) {
        return 0;
    }
    // The service answers 0 below speed level 1, so the floor alone then sets the price.
    const double price = _speedPriceService->GetSpeedLevelUpPriceForLevel(
        level, id, *staticModel, *island, GetLevelUpBonusMultiplicator(simulateNextResearch));
    const double floor = _speedPriceService->GetSpeedLevelUpPrice(1, id, *staticModel, *island, 1, 1);
    return std::max(price * _costRebalanceService->GetCostMultiplier(), floor);
}

double GeneratorModelBase::GetLevelUpBonusMultiplicator(bool simulateNextResearch) const {
    double multiplier = 1;
    if (IsEntrance()) {
        // Research and checkout bonus are added, not multiplied, so without a bonus the research
        // multiplier stands as it is.
        multiplier =
            _premiumResearchSystem->GetResearchMultiplier(eResearchType::CASHIER_COST_MULT, id, simulateNextResearch) +
            _bonusesSystem->GetGlobalBonus(BonusesConstants::GENERATOR_CHECKOUT_COST_BONUS);
    } else if (IsAttractionRide()) {
        multiplier =
            _premiumResearchSystem->GetResearchMultiplier(eResearchType::SHOP_COST_MULT, id, simulateNextResearch);
    }
    // The reduction is subtracted in points: 0.8 less 0.1 is 0.7, not 0.72. The result can reach 0
    // or less, which the floors of the callers make up for.
    return multiplier - _bonusesSystem->GetGlobalBonus(BonusesConstants::GENERAL_COST_REDUCTION_BONUS_ID);
}

double GeneratorModelBase::GetCostNextEmployee() const {
    // Applied after the rounding, so the final price may have more than three figures.
    return _costRebalanceService->GetCostMultiplier() * GetCostNextIncrementalEmployee();
}

double GeneratorModelBase::GetCostNextIncrementalEmployee() const {
    return GetCostNextDefaultEmployee(ArrayUtils::SafeGet(staticModel->base_cost_evolution_multi, Evolution()));
}

double GeneratorModelBase::GetCostNextDefaultEmployee(float incrementalMultiplier) const {
    // Has to come first, since employeesBought indexes the price list below without a range check
    // here.
    if (!CanBuyEmployees()) {
        return SoldOutPrice;
    }
    const float research =
        static_cast<float>(_premiumResearchSystem->GetResearchMultiplier(eResearchType::EMPLOYEE_COST_MULT));
    const float bonus = _bonusesSystem->GetGlobalBonus(BonusesConstants::GENERATOR_CAPACITY_COST_BONUS);
    const float reduction = _bonusesSystem->GetGlobalBonus(BonusesConstants::GENERAL_COST_REDUCTION_BONUS_ID);
    // Bonus and research form one sum, and the reduction then scales it. A list price of 1000 with
    // bonus -0.1, research 1 and reduction 0.2 costs 1000 * 0.9 * 0.8 = 720.
    return RoundPrice(staticModel->employee_price[employeesBought] * incrementalMultiplier * (bonus + research) *
                      (1 - reduction));
}

double GeneratorModelBase::NextLevelQueueCost() const {
    if (queueLevel >= MaxQueueLevel()) {
        return SoldOutPrice;
    }
    const double research = _premiumResearchSystem->GetResearchMultiplier(eResearchType::SALARY_COST_MULT);
    // The last argument makes the service count the cost multiplier and the general reduction, so
    // only the research is left to apply before rounding.
    return RoundPrice(_salaryPriceService->GetSalaryPrice(queueLevel, *staticModel, *island, true) * research);
}

} // namespace game
