#pragma once

#include "game/base/kernel/tasks/Task.h"
#include "game/features/tutorials/framework/TutorialController.h"

namespace game::framework {

/// Runs a tutorial, and is complete when that has finished.
class TaskInitTutorial : public Task {
public:
    static void Describe(Type<TaskInitTutorial>& type);

    void StopTutorial();

private:
    void DoStart() override;

    Ref<TutorialController> tutorial;
};

} // namespace game::framework
