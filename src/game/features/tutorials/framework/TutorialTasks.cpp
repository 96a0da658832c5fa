// What a scene uses to run its tutorials. Only scenes name these classes.

#include "engine/scene/Scene.h"
#include "game/base/kernel/tasks/Task.h"
#include "game/features/tutorials/framework/TutorialController.h"

namespace game::framework {

/// Runs a tutorial, and is complete when that has finished.
class TaskInitTutorial : public Task {
public:
    static void Describe(Type<TaskInitTutorial>& type) { FIELDS(tutorial); }

    void StopTutorial() {
        tutorial->ResetTutorial();
        tutorial->Disable();
    }

private:
    void DoStart() override {
        if (!tutorial->CanBeEnabled()) {
            Complete();
            return;
        }
        tutorial->finishCallback = Action<>(this, &Task::Complete).Weakly();
        tutorial->Enable();
    }

    Ref<TutorialController> tutorial;
};
REGISTER(TaskInitTutorial);

/// Stops the tutorial of every such task.
class TaskStopAllTutorials : public Task {
    void DoStart() override {
        for (const Ref<TaskInitTutorial>& task : Scenes::FindComponents<TaskInitTutorial>()) {
            task->StopTutorial();
        }
        Complete();
    }
};
REGISTER(TaskStopAllTutorials);

/// Binds each tutorial under the id of its progress.
class DITutorialControllersInstaller : public SceneInstaller {
public:
    static void Describe(Type<DITutorialControllersInstaller>& type) { FIELDS(tutorials); }

    void InstallBindings(Container& container) override {
        for (const Ref<TutorialController>& tutorial : tutorials) {
            container.BindInstance(tutorial).WithId(tutorial->ProgressId());
        }
    }

private:
    List<Ref<TutorialController>> tutorials;
};
REGISTER(DITutorialControllersInstaller);

} // namespace game::framework
