/*
 * Resets and disables the tutorial of each `TaskInitTutorial` that the scene search finds, then
 * completes within the same call.
 */
#include "engine/scene/Scene.h"
#include "game/features/tutorials/framework/TaskInitTutorial.h"

namespace game::framework {

/// Stops the tutorial of every `TaskInitTutorial`.
class TaskStopAllTutorials : public Task {
    void DoStart() override {
        for (const Ref<TaskInitTutorial>& task : Scenes::FindComponents<TaskInitTutorial>()) {
            task->StopTutorial();
        }
        Complete();
    }
};
REGISTER(TaskStopAllTutorials);

} // namespace game::framework
