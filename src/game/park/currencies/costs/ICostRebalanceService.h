#pragma once

#include "game/Game.h"

namespace game::park {

/// The multiplier of the park's prices.
class ICostRebalanceService : public virtual Object {
public:
    virtual double GetCostMultiplier() const = 0;
};

/// What the cost rebalancer must be told.
class ICostRebalanceListener : public virtual Object {
public:
    virtual void OnBuyIsland() = 0;
    virtual void OnBuyEvolution() = 0;
};

} // namespace game::park
