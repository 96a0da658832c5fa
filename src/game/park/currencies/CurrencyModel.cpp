/*
 * Lists the same five fields for the live currency model and for its save record.
 */
#include "game/park/currencies/CurrencyModel.h"

namespace game {

DESCRIBE(CurrencyModel) {
    FIELDS(currencyType, amount, amountPending, accumulatedAmount, lifetimeAmount);
}

DESCRIBE(CurrencySaveModel) {
    FIELDS(currencyType, amount, amountPending, accumulatedAmount, lifetimeAmount);
}

} // namespace game
