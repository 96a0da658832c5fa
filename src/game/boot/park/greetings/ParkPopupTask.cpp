/*
 * Names the services injected into `ParkPopupTask` for its popup checks.
 */
#include "game/boot/park/greetings/ParkPopupTask.h"

namespace game {

DESCRIBE(ParkPopupTask) {
    INJECT(_uiSystem, _tutorialSystem, _marketSystem, _rotatingEvents);
}

} // namespace game
