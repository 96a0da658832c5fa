#pragma once

#include "game/Game.h"

namespace game {

/// What the cost rebalancer notes of the player. It is saved and reported, and no price reads it.
class CostRebalancePersistentData : public virtual Object {
public:
    static void Describe(Type<CostRebalancePersistentData>& type);

    double permGoalMultLastEvolution = 1; ///< The permanent multiplier when the last evolution or island was bought.
    double lastPayerDiscount = 0;         ///< The discount at that moment.
    double payerDiscount = 0;
};

/// The multiplier of the park's money prices.
class ICostRebalanceService : public virtual Object {
public:
    virtual double GetCostMultiplier() const = 0;

    /// A report for developers.
    virtual std::string PrintCostRebalance() = 0;

    /// Notes the player's multiplier, and lets the payer's discount fade.
    virtual void SaveRebalanceData() = 0;

    /// Grants the payer's discount.
    virtual void SavePayerDiscount() = 0;

    virtual Ref<CostRebalancePersistentData> GeneratePersistentData() const = 0;
    virtual void LoadPersistentData(const Ref<CostRebalancePersistentData>& record) = 0;
};

/// What the cost rebalancer must be told.
class ICostRebalanceListener : public virtual Object {
public:
    virtual void OnBuyIsland() = 0;
    virtual void OnBuyEvolution() = 0;

    /// Of a pack in the store.
    virtual void OnPurchase() = 0;
};

/// Binds the cost rebalancer.
struct CostRebalancerModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
