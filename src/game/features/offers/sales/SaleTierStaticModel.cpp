/*
 * Describes a tier record by its id, sales and rotation hours.
 */
#include "game/features/offers/sales/SaleTierStaticModel.h"

namespace game {

DESCRIBE(SaleTierStaticModel) {
    FIELDS(id, sales, rotation_hours);
}

} // namespace game
