/*
 * Describes the ducks' scoring data by its single field.
 */
#include "game/features/minigames/ducks/DucksMinigameGameStaticModel.h"

namespace game {

DESCRIBE(DucksMinigameGameStaticModel) {
    FIELDS(points_per_slot_success);
}

} // namespace game
