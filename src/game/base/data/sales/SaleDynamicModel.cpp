/*
 * Registers the pack id, times and visibility of a sale as described fields.
 */
#include "game/base/data/sales/SaleDynamicModel.h"

namespace game {

DESCRIBE(SaleDynamicModel) {
    FIELDS(id, in_app, start_time, end_time, sale_description, visible);
}

} // namespace game
