/*
 * Registers the prize, price and purchase count of an incremental sale as described fields.
 */
#include "game/base/data/sales/IncrementalSaleDynamicModel.h"

namespace game {

DESCRIBE(IncrementalSaleDynamicModel) {
    FIELDS(id, prize, type, amount, limit, resource, base_price, by_purchase_multiplier, times_purchased, end_time);
}

} // namespace game
