/*
 * Registers the wait time as a field of the described type.
 */
#include "game/features/rotating_events/RotatingEventsSettings.h"

namespace game {

DESCRIBE(RotatingEventsSettings) {
    FIELDS(checkListWaitTime);
}

} // namespace game
