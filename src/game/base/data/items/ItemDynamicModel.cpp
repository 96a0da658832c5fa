/*
 * Names the fields through which an owned item is read.
 */
#include "game/base/data/items/ItemDynamicModel.h"

namespace game {

DESCRIBE(ItemDynamicModel) {
    FIELDS(id, templateId, level, quantity, stats_modified, stats_modified_values, inventory);
}

} // namespace game
