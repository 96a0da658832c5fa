/*
 * Describes the save records, which nest: the minigame's record holds lines, and a line holds its
 * ducks' slots.
 */
#include "game/features/minigames/ducks/DucksPersistentData.h"

namespace game {

DESCRIBE(DuckSlotPersistentData) {
    FIELDS(state, realValue, triedValue);
}

DESCRIBE(DuckLinePersistentData) {
    FIELDS(slots, numberOfSlots);
}

DESCRIBE(DucksPersistentData) {
    FIELDS(cachedLines, currentLine, numberOfSlots, colorsSelected, slotsValuesAvailable, paidLine);
}

} // namespace game
