#include "game/base/frameworks/mvc/PooledByTypeController.h"
#include "game/base/kernel/tasks/Task.h"

namespace game {

/// Only marks a place in a list, and completes at once.
class TaskInitControllers : public Task {};

REGISTER(TaskInitControllers);

namespace basic {

/// Fills the pools of views, once in the life of the app.
class TaskInitControllers : public Task {
public:
    static void Describe(Type<TaskInitControllers>& type);

protected:
    void DoStart() override;

private:
    Inject<PooledByTypeController> _pooledByTypeController;
};

DESCRIBE(TaskInitControllers) {
    INJECT(_pooledByTypeController);
}

void TaskInitControllers::DoStart() {
    dontRunAgain = true;
    _pooledByTypeController->Initialize();
    Complete();
}

} // namespace basic

} // namespace game
