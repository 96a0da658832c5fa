#pragma once

#include "game/Game.h"

namespace game::park {

/// A currency that the server holds.
class IPremiumCurrencyController : public virtual Object {
public:
    virtual std::string CurrencyType() const = 0;
    virtual bool CanAffordPremiumPrice(int amount) const = 0;
    virtual int GetPremiumAmount() const = 0;
    virtual void SpendPremiumCurrency(int amount, const List<std::string>& context, const Action<>& onSuccess = {},
                                      const Action<>& onError = {}) = 0;
};

} // namespace game::park
