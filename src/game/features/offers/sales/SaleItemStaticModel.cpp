/*
 * Describes the item record to the type system and tells currency-like kinds from the rest;
 * unknown kinds count as no resource.
 */
#include "game/features/offers/sales/SaleItemStaticModel.h"

namespace game {

DESCRIBE(SaleItemStaticModel) {
    FIELDS(id, type, icon, icon_mini, prefab, prefab_shop, prefab_sequential, is_small, park);
}

bool SaleItemStaticModel::IsResource() const {
    using enum SaleItemType;
    return List{gems, discovery_points, gachapon_tickets, money}.Contains(Type());
}

} // namespace game
