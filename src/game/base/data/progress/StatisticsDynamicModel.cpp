/*
 * Registers the id and the three value forms of a statistic as described fields.
 */
#include "game/base/data/progress/StatisticsDynamicModel.h"

namespace game {

DESCRIBE(StatisticsDynamicModel) {
    FIELDS(id, int_value, string_value, float_value);
}

} // namespace game
