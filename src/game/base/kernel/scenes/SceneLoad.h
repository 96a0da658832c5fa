#pragma once

#include "engine/scene/Scene.h"
#include "game/base/kernel/scenes/KernelSettings.h"

namespace game {

/// Loads and unloads scenes, keeping a model's `loadProgress` up to date.
class SceneLoad {
public:
    /// In the way that its `loadType` says.
    static Routine LoadScene(Ref<SceneModel> scene);
    static void LoadScene(const SceneModel& scene, LoadMode mode);
    static Routine LoadSceneAsync(Ref<SceneModel> scene, LoadMode mode);

    /// Ends at once when the scene is not loaded.
    static Routine UnloadScene(std::string sceneName);
};

} // namespace game
