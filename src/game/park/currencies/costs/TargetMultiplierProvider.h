#pragma once

#include "game/Game.h"

namespace game {

class EvolutionCostsMultiplierUseCases;
class IGameDynamicModel;
class MarketEvolutionModel;
class MarketSystem;

/// What the cost rebalancer reads of the park and the player.
class ICostRebalanceDataProvider : public virtual Object {
public:
    /// What a purchase in the store grants.
    virtual double PayerDiscount() const = 0;

    /// The share of it that is left after an evolution.
    virtual double PayerDiscountReduction() const = 0;

    /// A discount of no more than this is dropped.
    virtual double PayerDiscountEpsilon() const = 0;
    virtual double MinCostMultiplier() const = 0;

    virtual bool ShouldApplyCostRebalance() const = 0;
    virtual double GetTargetMultiplier() const = 0;

    /// What the player's lasting bonuses multiply the island's production by.
    virtual double GetGoalPermanentMultiplier() const = 0;
    virtual double GetCostMultiplierFromEvolutionStaticModel() const = 0;
    virtual double GetMarketMultiplier() const = 0;

    /// The share that the managers' levels bring.
    virtual double GetCostMultiplierFromDynamicRebalanceInLastEvolution() const = 0;
};

/// Reads it from the player's variables and the current evolution. Multipliers are 1 until the park has loaded.
class TargetMultiplierProvider : public ICostRebalanceDataProvider {
public:
    static void Describe(Type<TargetMultiplierProvider>& type);

    double PayerDiscount() const override;
    double PayerDiscountReduction() const override;
    double PayerDiscountEpsilon() const override;
    double MinCostMultiplier() const override;
    bool ShouldApplyCostRebalance() const override;
    double GetTargetMultiplier() const override;
    double GetGoalPermanentMultiplier() const override;
    double GetCostMultiplierFromEvolutionStaticModel() const override;
    double GetMarketMultiplier() const override;
    double GetCostMultiplierFromDynamicRebalanceInLastEvolution() const override;

private:
    Ref<MarketEvolutionModel> FindEvolution() const;

    /// Which of an evolution's target multipliers is the player's; below 0 for none.
    int64_t TargetIndex() const;

    Inject<MarketSystem> _marketSystem;
    Inject<IGameDynamicModel> _dynamicModel;
    Inject<EvolutionCostsMultiplierUseCases> _evolutionCosts;
};

} // namespace game
