/*
 * Registers a statistic's id and its integer, text and float values.
 */
#include "game/data/progress/StatisticsDynamicModel.h"

namespace game::data {

DESCRIBE(StatisticsDynamicModel) {
    FIELDS(id, int_value, string_value, float_value);
}

} // namespace game::data
