/*
 * Registers the booster record's fields under their own names, so renaming a member also changes
 * its registered name.
 */
#include "game/features/boosters/BoosterStaticModel.h"

namespace game {

DESCRIBE(BoosterStaticModel) {
    FIELDS(id, type, min_delay, max_delay, min_value, max_value, show_time, appear_probability, title_key,
           description_key, bonus_description_key, icon, bonus_icon, goal_parameter, goal_value, initial_free_amount);
}

} // namespace game
