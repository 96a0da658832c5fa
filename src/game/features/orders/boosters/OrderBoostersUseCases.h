#pragma once

#include "game/Game.h"

namespace game {

class GemSpendingService;
class ICurrenciesSystem;
class IOrderBoosterSystem;
class IOrderSystem;

/// Sells the boosters of the orders.
class OrderBoostersUseCases : public virtual Object {
public:
    static void Describe(Type<OrderBoostersUseCases>& type);

    /// It would be pointless now: there is no work to hurry, or the vault is nearly full.
    bool IsBlocked(const std::string& id) const;
    bool IsOrderBoosterActive(const std::string& id) const;
    bool CanPurchaseOrderBooster(const std::string& id) const;

    /// Calls nothing back for one that cannot be bought.
    void PurchaseOrderBooster(const std::string& id, const Action<>& onSucceed, const Action<>& onFailed = {});
    void StartBooster(const std::string& id);

private:
    Inject<IOrderBoosterSystem> _boosterSystem;
    Inject<IOrderSystem> _orderSystem;
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<GemSpendingService> _gemSpending;
};

} // namespace game
