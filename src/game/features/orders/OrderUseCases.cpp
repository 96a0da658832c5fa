/*
 * Prices the time left on a cooldown or an order in gems, and ends that wait once the gems are
 * spent. Both purchases work out the price anew, pass it to Spend, and touch the order system only
 * in the callback for a payment made.
 */
#include "game/features/orders/OrderUseCases.h"

#include "game/features/orders/IOrderSystem.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/currencies/conversion/IConversorsService.h"
#include "game/ui/waiting/GemSpendingService.h"

namespace game {

DESCRIBE(OrderUseCases) {
    INJECT(_orderSystem, _conversorsService, _gemSpending);
}

int OrderUseCases::GetGemsToFinishCooldown() const {
    return PriceOf(_orderSystem->GetCooldownTime());
}

void OrderUseCases::FinishCooldownWithGems(const Action<>& onSuccess, const Action<>& onFail) {
    const auto finish = [this, onSuccess] {
        _orderSystem->DeactivateCooldown();
        onSuccess();
    };
    Spend(GetGemsToFinishCooldown(), "OrderCooldown", {"FINISH_ORDERS_COOLDOWN"}, {this, finish}, onFail);
}

int OrderUseCases::GetGemsToFinishOrder(const std::string& slotId) const {
    return PriceOf(_orderSystem->GetOrderSlotFinishRemainingTime(slotId));
}

void OrderUseCases::FinishOrderWithGems(const std::string& slotId, const Action<>& onSuccess, const Action<>& onFail) {
    const auto finish = [this, slotId, onSuccess] {
        _orderSystem->FinishOrderSlot(slotId);
        onSuccess();
    };
    Spend(GetGemsToFinishOrder(slotId), slotId, {"FINISH_ORDER", slotId}, {this, finish}, onFail);
}

int OrderUseCases::PriceOf(float seconds) const {
    // The cooldown can end a little below zero, so anything up to 0 is free and never reaches the
    // converter.
    return seconds > 0 ? _conversorsService->GetAmountNeededToConvert(CurrencyIds::Gems, OFFLINE_TIME, seconds) : 0;
}

void OrderUseCases::Spend(int gems, const std::string& source, const List<std::string>& context, const Action<>& onPaid,
                          const Action<>& onFail) {
    // Nothing left to buy counts as a failure, so onSuccess is not called. An unknown slot ends
    // here too, as its remaining time is 0.
    if (gems <= 0) {
        onFail();
        return;
    }
    _gemSpending->SpendFor(source, gems, context, onPaid, onFail);
}

} // namespace game
