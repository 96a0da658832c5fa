/*
 * Unloads a scene by name as a step of a task list, holding back its dependants until the unload
 * is done.
 */
#include "game/base/kernel/scenes/SceneLoad.h"
#include "game/base/kernel/tasks/Task.h"

namespace game {

/// Unloads a scene, if it is loaded.
class TaskUnloadScene : public Task {
public:
    static void Describe(Type<TaskUnloadScene>& type);

private:
    void DoStart() override { StartRoutine(Unload()); }
    Routine Unload();

    std::string sceneName;
};

DESCRIBE(TaskUnloadScene) {
    FIELDS(sceneName);
}

Routine TaskUnloadScene::Unload() {
    // A scene that is not loaded is no failure.
    co_await SceneLoad::UnloadScene(sceneName);
    Complete();
}

} // namespace game
