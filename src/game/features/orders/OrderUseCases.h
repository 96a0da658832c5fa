#pragma once

#include "game/Game.h"

namespace game {

class GemSpendingService;
class IConversorsService;
class IOrderSystem;

/// Ends the orders' two waits for gems. A wait that is over costs nothing, and cannot be bought.
class OrderUseCases : public virtual Object {
public:
    static constexpr const char* OFFLINE_TIME = "OFFLINE_TIME";

    static void Describe(Type<OrderUseCases>& type);

    int GetGemsToFinishCooldown() const;
    void FinishCooldownWithGems(const Action<>& onSuccess, const Action<>& onFail = {});

    int GetGemsToFinishOrder(const std::string& slotId) const;
    void FinishOrderWithGems(const std::string& slotId, const Action<>& onSuccess, const Action<>& onFail = {});

private:
    int PriceOf(float seconds) const;
    void Spend(int gems, const std::string& source, const List<std::string>& context, const Action<>& onPaid,
               const Action<>& onFail);

    Inject<IOrderSystem> _orderSystem;
    Inject<IConversorsService> _conversorsService;
    Inject<GemSpendingService> _gemSpending;
};

} // namespace game
