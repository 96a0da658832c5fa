#include "game/base/kernel/tasks/Task.h"
#include "game/base/server/AwaitedAnswer.h"
#include "game/base/server/WebCallJsonEngine.h"

namespace game {

/// Lets the calls that are under way finish, and then stops the engine that sends them.
class TaskStopWebCallEngine : public Task {
public:
    static void Describe(Type<TaskStopWebCallEngine>& type);

private:
    void DoStart() override { StartRoutine(StopWhenIdle()); }
    Routine StopWhenIdle();

    Inject<IWebCallEngine> _webEngine;
};

DESCRIBE(TaskStopWebCallEngine) {
    INJECT(_webEngine);
}

Routine TaskStopWebCallEngine::StopWhenIdle() {
    constexpr double SecondsBetweenChecks = 0.1;
    do {
        co_await Seconds(SecondsBetweenChecks);
    } while (!_webEngine->IsLazy() || AwaitedAnswer::IsAny());
    _webEngine->Stop();
    Complete();
}

} // namespace game
