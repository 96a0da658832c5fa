/*
 * Describes a sale tier: its sales and a rotation in hours.
 */
#include "game/modules/offers/sales/SaleTierStaticModel.h"

namespace game::modules {

DESCRIBE(SaleTierStaticModel) {
    FIELDS(id, sales, rotation_hours);
}

} // namespace game::modules
