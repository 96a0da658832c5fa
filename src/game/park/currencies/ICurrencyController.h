#pragma once

#include "game/Game.h"

namespace game {

/// What a currency's statistics are called: one of these, and then its type.
struct CurrencyStatisticConstants {
    static constexpr const char* CURRENT_AMOUNT = "CURRENT_";
    static constexpr const char* MAX_REACH_AMOUNT = "MAX_REACH_";
    static constexpr const char* ACUMULATED_AMOUNT = "ACUMULATED_";
};

/// Holds one soft currency. A `context` says where an amount came from or went to.
class ICurrencyController : public virtual Object {
public:
    virtual std::string CurrencyType() const = 0;
    virtual double GetAmount() const = 0;
    virtual double GetAmountPending() const = 0;
    virtual double GetAccumulatedAmount() const = 0;
    virtual double GetLifeTimeAmount() const = 0;
    virtual bool CanAffordCurrencyPrice(double amount) const = 0;

    virtual void AddAmount(double amount, const List<std::string>& context, const std::string& tag = {}) = 0;

    /// False, and nothing changes, when the balance is too low.
    virtual bool SpendAmount(double amount, const List<std::string>& context, const std::string& tag = {}) = 0;

    /// Counts as an addition to an empty balance, so the totals grow by the whole amount.
    virtual void SetAmount(double amount, const std::string& tag = {}) = 0;
    virtual void SetAmountPending(double amount) = 0;

    /// Only the lifetime total stays.
    virtual void ResetCurrency() = 0;

    virtual void Load() = 0;
    virtual void Save() = 0;
};

/// Hears every change of a balance.
class ICurrencyEventListener : public virtual Object {
public:
    virtual void OnAmountAdded(double delta, double total, const std::string& currencyType,
                               const List<std::string>& context, const std::string& tag = {}) = 0;
    virtual void OnAmountSpent(double delta, double total, const std::string& currencyType,
                               const List<std::string>& context, const std::string& tag = {}) = 0;
};

/// Keeps the statistics of the currencies.
class ICurrencyStatistic : public virtual Object {
public:
    virtual void SetCurrentAmount(double amount, const std::string& type) = 0;
    virtual void SetMaxReachedAmount(double amount, const std::string& type) = 0;
    virtual void AddToAccumulatedAmount(double amount, const std::string& type) = 0;
};

} // namespace game
