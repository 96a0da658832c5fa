/*
 * Kills the running tweens, disables selection and completes within the same call, so a task that
 * waits for this one finds both already done.
 */
#include "engine/tween/Tweens.h"
#include "game/base/kernel/tasks/Task.h"
#include "game/park/selection/SelectSystem.h"

namespace game {

/// Stills the park before its scene is left.
class TaskDisableSelectSystem : public Task {
public:
    static void Describe(Type<TaskDisableSelectSystem>& type);

protected:
    void DoStart() override {
        Tweens::KillAll();
        _selectSystem->Disable();
        Complete();
    }

private:
    Inject<SelectSystem> _selectSystem;
};

DESCRIBE(TaskDisableSelectSystem) {
    INJECT(_selectSystem);
}

} // namespace game
