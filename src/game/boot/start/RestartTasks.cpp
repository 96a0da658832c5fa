/*
 * Wraps the kernel, the web call engine and the restart manager in tasks, so that a restart can be
 * written as a list of steps. Except for the wait on the web engine, each step gives its order and
 * completes in the same call.
 */
#include "game/boot/start/RestartTasks.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/kernel/scenes/Kernel.h"
#include "game/base/server/WebCallJsonEngine.h"

namespace game {

DESCRIBE(TaskStopWebCallEngine) {
    INJECT(_webEngine);
}

Routine TaskStopWebCallEngine::StopWhenIdle() {
    constexpr double SecondsBetweenChecks = 0.1;
    // The wait comes before the check, so even an idle engine is stopped only after 0.1 seconds.
    // There is no time limit: while IsLazy stays false, the task does not complete.
    do {
        co_await Seconds(SecondsBetweenChecks);
    } while (!_webEngine->IsLazy());
    _webEngine->Stop();
    Complete();
}

DESCRIBE(TaskStopKernel) {
    INJECT(_kernel, _globalMessageBus);
}

void TaskStopKernel::DoStart() {
    _globalMessageBus->ClearAll();
    _kernel->StopTasks();
    Complete();
}

DESCRIBE(TaskStartKernel) {
    INJECT(_kernel);
}

void TaskStartKernel::DoStart() {
    _kernel->StartTasks();
    Complete();
}

DESCRIBE(RestartManagerTask) {
    INJECT(_restartManager);
}

REGISTER(TaskRestart);

void TaskRestart::DoStart() {
    _restartManager->Restart();
    Complete();
}

REGISTER(TaskDisableIsDoingRestart);

void TaskDisableIsDoingRestart::DoStart() {
    _restartManager->IsDoingRestart = false;
    Complete();
}

REGISTER(TaskEnableInactivityCheck);

void TaskEnableInactivityCheck::DoStart() {
    _restartManager->SetIsInactivityCheckDisabled(false);
    Complete();
}

} // namespace game
