/*
 * Lists the fields of an order record in its type description.
 */
#include "game/features/orders/OrderGameStaticModel.h"

namespace game {

DESCRIBE(OrderGameStaticModel) {
    FIELDS(id, time, cost, reward_type, reward_id, reward_amount, weight);
}

} // namespace game
