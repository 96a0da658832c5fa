#include "game/modules/shared/utils/AsyncStepExecutor.h"

namespace game::modules {

REGISTER(AsyncStepExecutor);

DESCRIBE(AsyncStepExecutorInstaller) {
    FIELDS(_asyncStepExecutor);
}

} // namespace game::modules
