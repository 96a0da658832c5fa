/*
 * Names a timer's id, start and end for the type description.
 */
#include "game/quests/market/ServerTimerDynamicModel.h"

namespace game::quests {

DESCRIBE(ServerTimerDynamicModel) {
    FIELDS(id, startTimestamp, endTimestamp);
}

} // namespace game::quests
