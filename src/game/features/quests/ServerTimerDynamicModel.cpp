/*
 * Describes the timer's id and its two timestamps as fields.
 */
#include "game/features/quests/ServerTimerDynamicModel.h"

namespace game {

DESCRIBE(ServerTimerDynamicModel) {
    FIELDS(id, startTimestamp, endTimestamp);
}

} // namespace game
