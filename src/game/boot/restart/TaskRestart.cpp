/*
 * Passes the order to the restart manager and completes once `Restart` returns, with no callback
 * to wait on.
 */
#include "game/base/kernel/restart/RestartManager.h"
#include "game/boot/restart/RestartManagerTask.h"

namespace game {

/// Starts the restart list.
class TaskRestart : public RestartManagerTask {
    void DoStart() override;
};

REGISTER(TaskRestart);

void TaskRestart::DoStart() {
    _restartManager->Restart();
    Complete();
}

} // namespace game
