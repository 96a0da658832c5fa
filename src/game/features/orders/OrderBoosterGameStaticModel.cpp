/*
 * Names the fields that describe a row of the order boosters' table.
 */
#include "game/features/orders/OrderBoosterGameStaticModel.h"

namespace game {

DESCRIBE(OrderBoosterGameStaticModel) {
    FIELDS(id, duration, cost, type, value, block_value);
}

} // namespace game
