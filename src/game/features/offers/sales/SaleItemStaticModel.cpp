#include "game/features/offers/sales/SaleItemStaticModel.h"

namespace game {

DESCRIBE(SaleItemStaticModel) {
    FIELDS(id, type, icon, icon_mini, prefab, prefab_shop, prefab_sequential, is_small, park);
}

} // namespace game
