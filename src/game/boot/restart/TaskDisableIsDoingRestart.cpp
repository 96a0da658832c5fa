#include "game/base/kernel/restart/RestartManager.h"
#include "game/boot/restart/RestartManagerTask.h"

namespace game {

/// Lets the park tick and save again.
class TaskDisableIsDoingRestart : public RestartManagerTask {
    void DoStart() override;
};

REGISTER(TaskDisableIsDoingRestart);

void TaskDisableIsDoingRestart::DoStart() {
    _restartManager->OnRestarted();
    Complete();
}

} // namespace game
