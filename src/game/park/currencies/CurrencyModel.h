#pragma once

#include "game/Game.h"

namespace game {

/// The balance and the totals of one soft currency.
class CurrencyModel : public virtual Object {
public:
    static void Describe(Type<CurrencyModel>& type);

    std::string currencyType; ///< The currency's static id.
    double amount = 0;
    double amountPending = 0;     ///< Held back by the owner.
    double accumulatedAmount = 0; ///< All that was added since the last reset.
    double lifetimeAmount = 0;    ///< All that was ever added.
};

/// A currency as the park's save holds it.
class CurrencySaveModel : public virtual Object {
public:
    static void Describe(Type<CurrencySaveModel>& type);

    std::string currencyType;
    double amount = 0;
    double amountPending = 0;
    double accumulatedAmount = 0;
    double lifetimeAmount = 0;
};

} // namespace game
