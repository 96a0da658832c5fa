/*
 * Describes a currency's model and its save model with the same five fields; a new saved field
 * belongs in both.
 */
#include "game/modules/shared/currencies/CurrencyModel.h"

namespace game::modules {

DESCRIBE(CurrencyModel) {
    FIELDS(currencyType, amount, amountPending, accumulatedAmount, lifetimeAmount);
}

DESCRIBE(CurrencySaveModel) {
    FIELDS(currencyType, amount, amountPending, accumulatedAmount, lifetimeAmount);
}

} // namespace game::modules
