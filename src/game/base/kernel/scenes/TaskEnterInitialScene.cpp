#include "game/base/kernel/scenes/Kernel.h"
#include "game/base/kernel/tasks/Task.h"

namespace game {

/// Goes to the initial scene, and completes when the change is over.
class TaskEnterInitialScene : public Task {
public:
    static void Describe(Type<TaskEnterInitialScene>& type);

private:
    void DoStart() override { StartRoutine(Enter()); }
    Routine Enter();

    Inject<Kernel> _kernel;
};

DESCRIBE(TaskEnterInitialScene) {
    INJECT(_kernel);
}

Routine TaskEnterInitialScene::Enter() {
    const auto isSettled = [this] { return !_kernel->ChangingMainScene(); };
    co_await Until(isSettled);
    _kernel->EnterScene(_kernel->settings->initialSceneId);
    co_await Until(isSettled);
    Complete();
}

} // namespace game
