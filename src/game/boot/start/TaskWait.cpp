/*
 * Starts a coroutine that waits for the configured seconds and then completes the task, so
 * `DoStart` itself doesn't block.
 */
#include "game/base/kernel/tasks/Task.h"

namespace game {

/// Lets some game time pass.
class TaskWait : public Task {
public:
    static void Describe(Type<TaskWait>& type);

private:
    void DoStart() override { StartRoutine(WaitAndComplete()); }
    Routine WaitAndComplete();

    float secondsToWait = 0;
};

DESCRIBE(TaskWait) {
    FIELDS(secondsToWait);
}

Routine TaskWait::WaitAndComplete() {
    co_await Seconds(secondsToWait);
    Complete();
}

} // namespace game
