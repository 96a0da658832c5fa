#include "game/base/kernel/tasks/Task.h"
#include "game/base/server/AwaitedAnswer.h"
#include "game/base/server/WebCallJsonEngine.h"
#include "game/features/store/InAppSystem.h"

namespace game {

/// Lets the calls that are under way finish, and a payment in the store, and then stops the engine that sends them.
class TaskStopWebCallEngine : public Task {
public:
    static void Describe(Type<TaskStopWebCallEngine>& type);

private:
    void DoStart() override { StartRoutine(StopWhenIdle()); }
    Routine StopWhenIdle();

    bool IsBusy() const;

    Inject<IWebCallEngine> _webEngine;
    Inject<InAppSystem> _inAppSystem;
};

DESCRIBE(TaskStopWebCallEngine) {
    INJECT(_webEngine);
    INJECT_OPTIONAL(_inAppSystem);
}

Routine TaskStopWebCallEngine::StopWhenIdle() {
    constexpr double SecondsBetweenChecks = 0.1;
    do {
        co_await Seconds(SecondsBetweenChecks);
    } while (IsBusy());
    _webEngine->Stop();
    Complete();
}

bool TaskStopWebCallEngine::IsBusy() const {
    return !_webEngine->IsLazy() || AwaitedAnswer::IsAny() || (_inAppSystem && _inAppSystem->IsTaking());
}

} // namespace game
