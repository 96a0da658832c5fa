/*
 * Answers the cost rebalancer from two sources: the player's variables, each with a default, and
 * the current evolution in the market. Nothing is stored here, so an answer holds for the moment
 * of the call. Questions about the island or its evolution first check that there is a current
 * island, and fall back to a neutral value if there is none.
 */
#include "game/park/currencies/costs/TargetMultiplierProvider.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/park/currencies/costs/IEvolutionCostsMultiplierSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketEvolutionModel.h"

namespace game {

DESCRIBE(TargetMultiplierProvider) {
    INJECT(_marketSystem, _dynamicModel);
    // May stay unbound; the managers' share is then 1.
    INJECT_OPTIONAL(_evolutionCosts);
}

double TargetMultiplierProvider::PayerDiscount() const {
    return _dynamicModel->GetVariableDouble("PAYER_DISCOUNT", 0.25);
}

double TargetMultiplierProvider::PayerDiscountReduction() const {
    return _dynamicModel->GetVariableDouble("PAYER_DISCOUNT_REDUCTION", 0.25);
}

double TargetMultiplierProvider::PayerDiscountEpsilon() const {
    return _dynamicModel->GetVariableDouble("PAYER_DISCOUNT_EPSILON", 0.05);
}

double TargetMultiplierProvider::MinCostMultiplier() const {
    return _dynamicModel->GetVariableDouble("MIN_COST_MULTIPLIER", 0.05);
}

bool TargetMultiplierProvider::ShouldApplyCostRebalance() const {
    const Ref<MarketEvolutionModel> evolution = FindEvolution();
    // An evolution is found only when there is a current island, so the event check comes after
    // it. The player's index is -1 by default, which leaves the rebalance off.
    return evolution && evolution->target_multiplier_enabled && !_marketSystem->IsCurrentIslandEventIsland() &&
           TargetIndex() >= 0;
}

double TargetMultiplierProvider::GetTargetMultiplier() const {
    const Ref<MarketEvolutionModel> evolution = FindEvolution();
    if (!evolution) {
        return 1;
    }
    const List<float>& targets = evolution->target_multiplier;
    // The index is clamped to the list: with three targets, 5 picks the last and -1 the first. An
    // empty list gives 0, whereas a missing evolution gives 1.
    return targets.IsEmpty() ? 0 : targets[std::clamp<int64_t>(TargetIndex(), 0, targets.Count() - 1)];
}

// Divides production with the lasting bonuses by production without any: 300 over 100 gives 3. An
// island that produces nothing yet gives 1, which also avoids a division by zero.
double TargetMultiplierProvider::GetGoalPermanentMultiplier() const {
    const Ref<IslandModel> island = _marketSystem->CurrentIslandModel();
    const double plainProduction = island ? island->TotalProductionPerMinuteNoBonusAtAllWithEvolution() : 0;
    return plainProduction > 0 ? island->TotalProductionPerMinuteWithoutDraftBoostersWithoutVideo() / plainProduction
                               : 1;
}

double TargetMultiplierProvider::GetCostMultiplierFromEvolutionStaticModel() const {
    const Ref<MarketEvolutionModel> evolution = FindEvolution();
    return evolution ? evolution->cost_multiplier : 1;
}

double TargetMultiplierProvider::GetMarketMultiplier() const {
    return _marketSystem->CurrentIslandModel() ? _marketSystem->GetMarketMultiplier() : 1;
}

double TargetMultiplierProvider::GetCostMultiplierFromDynamicRebalanceInLastEvolution() const {
    return _evolutionCosts ? _evolutionCosts->GetCostsMultiplier() : 1;
}

// The market is asked for its evolution only when it has a current island; callers must expect
// null.
Ref<MarketEvolutionModel> TargetMultiplierProvider::FindEvolution() const {
    return _marketSystem->CurrentIslandModel() ? _marketSystem->CurrentEvolutionModel() : nullptr;
}

int64_t TargetMultiplierProvider::TargetIndex() const {
    return _dynamicModel->GetVariableLong("ADJUST_MULTIPLIER", -1);
}

} // namespace game
