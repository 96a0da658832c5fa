/*
 * Lists the fields by which a run and each of its chests are saved.
 */
#include "game/features/minigames/pirates/PiratesPersistentData.h"

namespace game {

DESCRIBE(ChestContentPersistentData) {
    FIELDS(hasSkull, points, isOpened);
}

DESCRIBE(PiratesPersistentData) {
    FIELDS(points, lastGoalCheckPoints, chestsContent, hasConsumedKey, gameFinished);
}

} // namespace game
