/*
 * Registers the routine host and describes its installer's field.
 */
#include "game/base/kernel/tasks/AsyncStepExecutor.h"

namespace game {

REGISTER(AsyncStepExecutor);

DESCRIBE(AsyncStepExecutorInstaller) {
    FIELDS(_asyncStepExecutor);
}

} // namespace game
