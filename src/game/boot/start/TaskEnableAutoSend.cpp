#include "game/base/kernel/tasks/Task.h"
#include "game/base/server/game_events/BiGameEventSystem.h"

namespace game {

/// Lets the queue send by itself from now on.
class TaskEnableAutoSend : public Task {
public:
    static void Describe(Type<TaskEnableAutoSend>& type);

protected:
    void DoStart() override;

private:
    Inject<IBiGameEventSystem> _system;
};

DESCRIBE(TaskEnableAutoSend) {
    INJECT(_system);
}

void TaskEnableAutoSend::DoStart() {
    _system->EnableAutoSend();
    Complete();
}

} // namespace game
