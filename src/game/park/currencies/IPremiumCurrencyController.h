#pragma once

#include "game/Game.h"

namespace game {

/// A currency that the server holds.
class IPremiumCurrencyController : public virtual Object {
public:
    virtual std::string CurrencyType() const = 0;
    virtual bool CanAffordPremiumPrice(int amount) const = 0;
    virtual int GetPremiumAmount() const = 0;

    /// Does not look at the balance: the caller has, and the server will. The balance drops with the reply.
    virtual void SpendPremiumCurrency(int amount, const List<std::string>& context, const Action<>& onSuccess = {},
                                      const Action<>& onError = {}) = 0;
};

/// A premium currency whose spending a routine can wait for.
class IGalvoraPremiumCurrencyController : public IPremiumCurrencyController {
public:
    /// Ends with whether the server took the amount.
    virtual RoutineOf<bool> SpendPremiumCurrencyAsync(int amount, List<std::string> context) = 0;
};

/// Hears how each spending of a premium currency has ended.
class IPremiumCurrencyEventsListener : public virtual Object {
public:
    virtual void OnGemsSpent(int delta, int total, const std::string& currencyType,
                             const List<std::string>& context) = 0;
    virtual void OnGemsSpentError(int total, const std::string& currencyType) = 0;
};

/// Keeps the statistics of the premium currencies.
class IPremiumCurrencyStatistic : public virtual Object {
public:
    virtual void SetCurrentPremiumCurrency(int amount) = 0;
    virtual void SetMaxSpentPremiumCurrency(int amount) = 0;
};

} // namespace game
