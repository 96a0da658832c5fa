#include "game/base/kernel/scenes/Kernel.h"
#include "game/base/kernel/tasks/Task.h"

namespace game {

/// Runs the boot again, without waiting for it.
class TaskStartKernel : public Task {
public:
    static void Describe(Type<TaskStartKernel>& type);

private:
    void DoStart() override;

    Inject<Kernel> _kernel;
};

DESCRIBE(TaskStartKernel) {
    INJECT(_kernel);
}

void TaskStartKernel::DoStart() {
    _kernel->StartTasks();
    Complete();
}

} // namespace game
