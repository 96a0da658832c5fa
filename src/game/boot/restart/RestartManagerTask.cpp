/*
 * Declares the injected restart manager that the derived tasks share.
 */
#include "game/boot/restart/RestartManagerTask.h"

#include "game/base/kernel/restart/RestartManager.h"

namespace game {

DESCRIBE(RestartManagerTask) {
    INJECT(_restartManager);
}

} // namespace game
