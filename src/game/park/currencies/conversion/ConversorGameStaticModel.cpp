/*
 * Describes one exchange table: its two resources and the paired interval lists.
 */
#include "game/park/currencies/conversion/ConversorGameStaticModel.h"

namespace game {

DESCRIBE(ConversorGameStaticModel) {
    FIELDS(id, sink_resource_id, earn_resource_id, earn_amount_intervals, sink_resource_per_amount_intervals);
}

} // namespace game
