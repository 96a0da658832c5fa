#include "game/base/kernel/tasks/Task.h"
#include "game/park/modes/IParkModesSystem.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"

namespace game {

/// Prepares the systems that must be ready before the save is read.
class TaskInitializeSystemsBeforeLoad : public Task {
public:
    static void Describe(Type<TaskInitializeSystemsBeforeLoad>& type);

private:
    void DoStart() override {
        _parkModesSystem->Initialize();
        _progressGoalsExtraDataSystem->Initalize();
        Complete();
    }

    Inject<IParkModesSystem> _parkModesSystem;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraDataSystem;
};

DESCRIBE(TaskInitializeSystemsBeforeLoad) {
    INJECT(_parkModesSystem, _progressGoalsExtraDataSystem);
}

} // namespace game
