#include "engine/scene/Scene.h"
#include "game/base/kernel/tasks/Task.h"
#include "game/boot/park/GameplaySystem.h"

namespace game {

/// Has the park report an island that was reached before the restart.
class TaskSendIslandReached : public Task {
protected:
    void DoStart() override;
};

REGISTER(TaskSendIslandReached);

void TaskSendIslandReached::DoStart() {
    Scenes::FindComponent<GameplaySystem>()->CheckSendIslandReachedEvent();
    Complete();
}

} // namespace game
