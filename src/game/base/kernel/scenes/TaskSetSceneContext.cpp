/*
 * Hands its scene context to the `InjectionSystem` and completes in the same call, so dependants
 * start after the update.
 */
#include "engine/scene/Scene.h"
#include "game/base/kernel/scenes/InjectionSystem.h"
#include "game/base/kernel/tasks/Task.h"

namespace game {

/// Makes a scene's container the `InjectionSystem`'s current one.
class TaskSetSceneContext : public Task {
public:
    static void Describe(Type<TaskSetSceneContext>& type);

private:
    void DoStart() override;

    Weak<SceneContext> sceneContext;
};

DESCRIBE(TaskSetSceneContext) {
    // May be left unset, and `DoStart` then passes on the empty reference.
    OPTIONAL_FIELDS(sceneContext);
}

void TaskSetSceneContext::DoStart() {
    InjectionSystem::UpdateContext(sceneContext);
    Complete();
}

} // namespace game
