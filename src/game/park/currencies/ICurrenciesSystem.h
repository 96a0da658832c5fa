#pragma once

#include "game/park/currencies/CurrencyAmount.h"

namespace game::park {

class IPremiumCurrencyController;

/// Every currency by its static id. Money is the current island's unless another is named.
class ICurrenciesSystem : public virtual Object {
public:
    virtual Ref<IPremiumCurrencyController> GetPremiumCurrencyController(const std::string& resourceId) const = 0;
    virtual double GetAmount(const std::string& currencyType,
                             const std::optional<std::string>& islandId = {}) const = 0;
    virtual bool HasAmount(const List<CurrencyAmount>& amounts) const = 0;
    virtual bool HasRecordAmount(const List<CurrencyAmount>& amounts) const = 0;
    virtual void Add(const std::string& currencyType, double amount, const List<std::string>& context,
                     const std::optional<std::string>& islandId = {}, bool skipEventProgressCheck = false,
                     const std::string& source = "UNDEFINED") = 0;
    virtual void Subtract(const std::string& currencyType, double amount, const List<std::string>& context,
                          const std::optional<std::string>& islandId = {}) = 0;
    virtual void Subtract(const List<CurrencyAmount>& amounts, const List<std::string>& context,
                          const std::optional<std::string>& islandId = {}) = 0;
};

} // namespace game::park
