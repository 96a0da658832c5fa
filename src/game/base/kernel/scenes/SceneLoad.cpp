/*
 * Turns a model's settings into a blocking or a frame-by-frame load, with its progress at 0 before
 * the load and 1 after it.
 */
#include "game/base/kernel/scenes/SceneLoad.h"

namespace game {

Routine SceneLoad::LoadScene(Ref<SceneModel> scene) {
    const LoadMode mode = scene->IsAdditive() ? LoadMode::Additive : LoadMode::Single;
    scene->loadProgress = 0;
    if (scene->IsAsync()) {
        co_await LoadSceneAsync(scene, mode);
    } else {
        LoadScene(*scene, mode);
    }
    scene->loadProgress = 1;
}

void SceneLoad::LoadScene(const SceneModel& scene, LoadMode mode) {
    Scenes::Load(scene.sceneName, mode);
}

Routine SceneLoad::LoadSceneAsync(Ref<SceneModel> scene, LoadMode mode) {
    const Ref<SceneOperation> load = Scenes::LoadLater(scene->sceneName, mode);
    // The last value copied here may fall short of 1, which is why `LoadScene` sets the final one
    // itself.
    while (!load->isDone) {
        scene->loadProgress = load->progress;
        co_await NextFrame();
    }
}

Routine SceneLoad::UnloadScene(std::string sceneName) {
    if (const Ref<Scene> scene = Scenes::FindLoaded(sceneName)) {
        const Ref<SceneOperation> unload = Scenes::UnloadLater(*scene);
        // `unload` lives in the suspended routine's frame, so the captured reference stays valid.
        co_await Until([&unload] { return unload->isDone; });
    }
}

} // namespace game
