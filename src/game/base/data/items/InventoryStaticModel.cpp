/*
 * Names the fields through which an inventory's template is read.
 */
#include "game/base/data/items/InventoryStaticModel.h"

namespace game {

DESCRIBE(InventoryStaticModel) {
    FIELDS(id, affect_owner, size, upgrade_resource, upgrade_cost, slot_groups);
}

} // namespace game
