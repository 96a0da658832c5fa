/*
 * Lets a task list change, unload and select scenes as steps of its flow. Steps that wait for
 * scene work run as routines and complete at its end, while the others complete inside `DoStart`.
 * Dependants poll for completion, so that moment decides when they may go on.
 */
#include "game/base/kernel/scenes/SceneTasks.h"

#include "game/base/kernel/scenes/InjectionSystem.h"
#include "game/base/kernel/scenes/Kernel.h"
#include "game/base/kernel/scenes/SceneLoad.h"

namespace game {

DESCRIBE(TaskEnterInitialScene) {
    INJECT(_kernel);
}

Routine TaskEnterInitialScene::Enter() {
    const auto isSettled = [this] { return !_kernel->ChangingMainScene(); };
    // Waits out a change already under way, so that the later wait is for the one requested here.
    co_await Until(isSettled);
    _kernel->EnterScene(_kernel->settings->initialSceneId);
    co_await Until(isSettled);
    Complete();
}

DESCRIBE(TaskEnterScene) {
    INJECT(_kernel);
    FIELDS(sceneName, sceneId);
}

void TaskEnterScene::DoStart() {
    const KernelSettings& known = *_kernel->settings;
    const Ref<SceneModel> scene = sceneName.empty() ? known.GetSceneById(sceneId) : known.GetSceneByName(sceneName);
    // Throwing out of `DoStart` hands the task to `TaskManager::OnTaskFailed` when it belongs to a
    // list.
    if (!scene) {
        throw Error("{} names a scene that the kernel's settings lack", GetNode().Path());
    }
    _kernel->EnterScene(scene);
    Complete();
}

DESCRIBE(TaskUnloadScene) {
    FIELDS(sceneName);
}

Routine TaskUnloadScene::Unload() {
    co_await SceneLoad::UnloadScene(sceneName);
    Complete();
}

DESCRIBE(TaskSetSceneContext) {
    OPTIONAL_FIELDS(sceneContext);
}

void TaskSetSceneContext::DoStart() {
    InjectionSystem::UpdateContext(sceneContext);
    Complete();
}

} // namespace game
