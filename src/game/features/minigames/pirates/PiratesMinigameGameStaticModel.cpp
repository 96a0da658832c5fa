/*
 * Binds a level row's fields to stored names, where id alone is kept under a different one,
 * key-id.
 */
#include "game/features/minigames/pirates/PiratesMinigameGameStaticModel.h"

namespace game {

DESCRIBE(PiratesMinigameGameStaticModel) {
    FIELD_AS(id, "key-id");
    FIELDS(level, chests_amount, skulls_amount, min_points, max_points, goal_check, chest_visual, shuffle_cycles,
           shuffle_cycle_duration, shuffle_animations, shuffle_center_animations);
}

} // namespace game
