/*
 * Lists the fields of a slot record in its type description.
 */
#include "game/features/orders/OrderSlotGameStaticModel.h"

namespace game {

DESCRIBE(OrderSlotGameStaticModel) {
    FIELDS(id, orders, character_prefix, type);
}

} // namespace game
