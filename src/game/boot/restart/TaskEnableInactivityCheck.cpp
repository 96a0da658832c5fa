#include "game/base/kernel/restart/RestartManager.h"
#include "game/boot/restart/RestartManagerTask.h"

namespace game {

/// Starts counting the time without a touch.
class TaskEnableInactivityCheck : public RestartManagerTask {
    void DoStart() override;
};

REGISTER(TaskEnableInactivityCheck);

void TaskEnableInactivityCheck::DoStart() {
    _restartManager->SetIsInactivityCheckDisabled(false);
    Complete();
}

} // namespace game
