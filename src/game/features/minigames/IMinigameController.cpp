/*
 * Lists the three fields that minigame records share, for the type's description.
 */
#include "game/features/minigames/IMinigameController.h"

namespace game {

DESCRIBE(MinigamePersistentData) {
    FIELDS(id, staticId, difficultyIndex);
}

} // namespace game
