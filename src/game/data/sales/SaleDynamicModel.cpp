/*
 * Registers a sale's product, times, description and visibility with its type description.
 */
#include "game/data/sales/SaleDynamicModel.h"

namespace game::data {

DESCRIBE(SaleDynamicModel) {
    FIELDS(id, in_app, start_time, end_time, sale_description, visible);
}

} // namespace game::data
