/*
 * Describes a sale item, with separate prefabs for shop and sequential display.
 */
#include "game/modules/offers/sales/SaleItemStaticModel.h"

namespace game::modules {

DESCRIBE(SaleItemStaticModel) {
    FIELDS(id, type, icon, icon_mini, prefab, prefab_shop, prefab_sequential, is_small, park);
}

} // namespace game::modules
