#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/tasks/Task.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/UserCalls.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

/// Tells the server that the player is still there, behind the waiting popup. It completes whatever the answer.
class TaskRefreshSession : public Task {
public:
    static void Describe(Type<TaskRefreshSession>& type);

protected:
    void DoStart() override {
        const auto onFailed = [this] {
            Debug::LogError("Failed to refresh session.");
            Complete();
        };
        _waitingService->Call(_callFactory->Create<CallRefreshSession>(), {this, &Task::Complete}, {this, onFailed});
    }

private:
    Inject<WaitingService> _waitingService;
    Inject<CallFactory> _callFactory;
};

DESCRIBE(TaskRefreshSession) {
    INJECT(_waitingService, _callFactory);
}

} // namespace game
