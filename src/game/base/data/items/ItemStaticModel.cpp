/*
 * Names the fields through which an item's template is read, including two for which Item has no
 * accessor: `find_in_levels` and `sell_price`.
 */
#include "game/base/data/items/ItemStaticModel.h"

namespace game {

DESCRIBE(ItemStaticModel) {
    FIELDS(id, type, is_stackable, stack_size, categories, definition_key, stats_modified, stats_modified_values,
           crafting_materials, crafting_amount, crafting_stats, crafting_stats_amount, crafting_currency, crafting_cost,
           find_in_levels, sell_price);
}

} // namespace game
