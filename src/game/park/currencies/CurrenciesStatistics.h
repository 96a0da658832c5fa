#pragma once

#include "game/park/currencies/GalvoraCurrencyController.h"

namespace game {

/// The park keeps no statistics of its local currencies.
class CurrenciesStatistics : public ICurrencyStatistic {
public:
    void SetCurrentAmount(double amount, const std::string& type) override {}
    void SetMaxReachedAmount(double amount, const std::string& type) override {}
    void AddToAccumulatedAmount(double amount, const std::string& type) override {}
};

/// Nor of its premium ones.
class PremiumCurrencyStatistic : public IPremiumCurrencyStatistic {
public:
    void SetCurrentPremiumCurrency(int amount) override {}
    void SetMaxSpentPremiumCurrency(int amount) override {}
};

} // namespace game
