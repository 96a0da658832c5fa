/*
 * Describes the scenes and limits that the kernel reads, and looks scenes up by id or name. If two
 * scenes share one, the first in the array is found.
 */
#include "game/base/kernel/scenes/KernelSettings.h"

#include "engine/scene/Scene.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/scenes/SceneController.h"

namespace game {

DESCRIBE(SceneModel) {
    FIELDS(sceneName, id, sceneControllerName, secondary, loadType);
}

Ref<SceneController> SceneModel::GetSceneController() const {
    // Searched by node name on each call, so the result follows the scene as it loads and unloads.
    const Ref<Node> node = Scenes::FindNode(sceneControllerName);
    if (!node) {
        Debug::LogError("Unable to find scene controller named " + sceneControllerName + " for scene model " +
                        sceneName);
        return nullptr;
    }
    return node->GetComponent<SceneController>();
}

DESCRIBE(KernelSettings) {
    FIELDS(scenes, initialSceneId, maxMinimizedDuration, maxInactivityDuration, BlockCallOnInvalidSession);
}

Ref<SceneModel> KernelSettings::GetSceneById(int id) const {
    return scenes.FindOrDefault([id](const Ref<SceneModel>& scene) { return scene->id == id; });
}

Ref<SceneModel> KernelSettings::GetSceneByName(const std::string& name) const {
    return scenes.FindOrDefault([&name](const Ref<SceneModel>& scene) { return scene->sceneName == name; });
}

int KernelSettings::GetSceneIndexById(int id) const {
    // A missing scene has the index -1, which is raised to 0. A caller cannot tell that from the
    // first scene.
    return std::max(scenes.IndexOf(GetSceneById(id)), 0);
}

} // namespace game
