#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/scenes/Kernel.h"
#include "game/base/kernel/tasks/Task.h"

namespace game {

/// Ends every subscription on the bus, and stops the boot list and the current scene's lists.
class TaskStopKernel : public Task {
public:
    static void Describe(Type<TaskStopKernel>& type);

private:
    void DoStart() override;

    Inject<Kernel> _kernel;
    Inject<IMessageBusGlobalSubscriber> _globalMessageBus;
};

DESCRIBE(TaskStopKernel) {
    INJECT(_kernel, _globalMessageBus);
}

void TaskStopKernel::DoStart() {
    _globalMessageBus->ClearAll();
    _kernel->StopTasks();
    Complete();
}

} // namespace game
