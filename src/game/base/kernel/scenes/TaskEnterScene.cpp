#include "game/base/kernel/scenes/Kernel.h"
#include "game/base/kernel/tasks/Task.h"

namespace game {

/// Starts a change to the scene of a name, or else of an id, without waiting for it.
class TaskEnterScene : public Task {
public:
    static void Describe(Type<TaskEnterScene>& type);

private:
    void DoStart() override;

    Inject<Kernel> _kernel;
    std::string sceneName;
    int sceneId = 0;
};

DESCRIBE(TaskEnterScene) {
    INJECT(_kernel);
    FIELDS(sceneName, sceneId);
}

void TaskEnterScene::DoStart() {
    const KernelSettings& known = *_kernel->settings;
    const Ref<SceneModel> scene = sceneName.empty() ? known.GetSceneById(sceneId) : known.GetSceneByName(sceneName);
    if (!scene) {
        throw Error("{} names a scene that the kernel's settings lack", GetNode().Path());
    }
    _kernel->EnterScene(scene);
    Complete();
}

} // namespace game
