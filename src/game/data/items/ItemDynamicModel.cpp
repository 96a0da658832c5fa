/*
 * Registers an item's level, quantity and modified stats with its type description.
 */
#include "game/data/items/ItemDynamicModel.h"

namespace game::data {

DESCRIBE(ItemDynamicModel) {
    FIELDS(id, templateId, level, quantity, stats_modified, stats_modified_values, inventory);
}

} // namespace game::data
