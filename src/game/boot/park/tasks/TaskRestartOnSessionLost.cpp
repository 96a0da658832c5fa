/*
 * Leaves a handler on the global bus that outlives the task's completion and reacts to a single
 * error code.
 */
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/kernel/tasks/Task.h"
#include "game/base/server/CallEvents.h"
#include "game/base/server/ErrorCodes.h"
#include "game/boot/saves/SaveSystem.h"

namespace game {

/// From now on, a server that no longer knows the session restarts the game, which logs in again.
class TaskRestartOnSessionLost : public Task {
public:
    static void Describe(Type<TaskRestartOnSessionLost>& type);

protected:
    void DoStart() override {
        // The subscription lasts until the bus is cleared, as `TaskStopKernel` does, so this task
        // has to run again after that.
        _messageBus->SubscribeToGlobalBus<CallServerErrorEvent>({this, &TaskRestartOnSessionLost::OnServerError});
        Complete();
    }

private:
    void OnServerError(const CallServerErrorEvent& event) {
        if (event.ErrorCode == ErrorCodes::ResultSessionNotFound) {
            // The save system hears of the loss first, before the restart begins to take things
            // down.
            _saveSystem->OnSessionLost();
            _restartManager->Restart();
        }
    }

    Inject<IMessageBusGlobalSubscriber> _messageBus;
    Inject<RestartManager> _restartManager;
    Inject<SaveSystem> _saveSystem;
};

DESCRIBE(TaskRestartOnSessionLost) {
    INJECT(_messageBus, _restartManager, _saveSystem);
}

} // namespace game
