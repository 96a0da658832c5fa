/*
 * Boots the app and moves it between scenes with routines that run over many frames. The boot
 * waits for its task list and then enters the scene that was active at the start. A change of main
 * scene shows the loading screen, runs the old scene's exit, closes menus, loads the new scene and
 * runs its enter list, in that order. `enterMainSceneLocked` covers that change up to the end of
 * the load, and `changingMainScene` covers all of it. Secondary scenes go their own way, without
 * that lock.
 */
#include "game/base/kernel/scenes/Kernel.h"

#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/screens/LoadingScreen.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/frameworks/menus/MenuController.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/scenes/SceneController.h"
#include "game/base/kernel/scenes/SceneLoad.h"
#include "game/base/kernel/tasks/TaskManager.h"

namespace game {

namespace {

struct RunningKernel {
    Weak<Kernel> instance;
};

void ShowProgress(const Ref<LoadingScreen>& loadingScreen, float progress) {
    if (loadingScreen) {
        loadingScreen->SetProgress(progress);
    }
}

} // namespace

DESCRIBE(Kernel) {
    INJECT(settings);
    INJECT_OPTIONAL(player, gameData, _menuController);
    FIELDS(tasks);
}

Ref<Kernel> Kernel::Instance() {
    return PerRun<RunningKernel>().instance;
}

void Kernel::Initialize() {
    // A second kernel removes its own node and leaves the running one in charge.
    if (Instance() && Instance() != this) {
        DestroyNow(GetNode());
        return;
    }
    PerRun<RunningKernel>().instance = this;
    // Empty when the settings do not list the active scene; EnterCurrentScene then logs an error.
    currentScene = settings->GetSceneByName(Scenes::Active().Name());
    StartTasks();
}

void Kernel::StartTasks() {
    _boot.Stop();
    _boot = StartLastingRoutine(Boot());
}

void Kernel::StopTasks() {
    _boot.Stop();
    tasks->StopTasks();
    // While the lock is on, the change is still leaving or loading and is left to finish. After
    // that it only waits for the enter list stopped below, which would never let it end.
    if (!enterMainSceneLocked) {
        AbandonMainSceneChange();
    }
    if (const Ref<SceneController> controller = currentScene ? currentScene->GetSceneController() : nullptr) {
        controller->StopTasks();
    }
}

void Kernel::EnterScene(int sceneId, const Ref<LoadingScreen>& loadingScreen) {
    if (const Ref<SceneModel> scene = settings->GetSceneById(sceneId)) {
        EnterScene(scene, loadingScreen);
    } else {
        Debug::LogErrorFormat("The scene doesn't exist, id: {}", sceneId);
    }
}

void Kernel::EnterScene(const Ref<SceneModel>& scene, const Ref<LoadingScreen>& loadingScreen) {
    if (scene->secondary) {
        StartLastingRoutine(EnterSecondary(scene));
        return;
    }
    if (enterMainSceneLocked) {
        Debug::LogWarning("EnterScene ignored, already changing scene");
        return;
    }
    // Past the lock, an earlier change can only be in its enter list, and the new one replaces it.
    _mainSceneChange.Stop();
    _mainSceneChange = StartLastingRoutine(ChangeMainScene(scene, loadingScreen));
}

void Kernel::ExitSecondaryScene(const Ref<SceneModel>& scene) {
    _secondarySceneExit.Stop();
    _secondarySceneExit = StartLastingRoutine(ExitSecondary(scene));
}

void Kernel::RestartScene() {
    // Has to come first, or the lock of a change still loading would refuse the way back.
    // `previousScene` is set only by a change of main scene, so one must have begun before.
    AbandonMainSceneChange();
    EnterScene(previousScene);
}

void Kernel::OnStart() {
    Scenes::KeepAcrossLoads(GetNode().Root());
}

Routine Kernel::Boot() {
    tasks->StartTasks();
    co_await Until([this] { return tasks->BootCompleted(); });
    EnterCurrentScene();
}

Routine Kernel::ChangeMainScene(Ref<SceneModel> scene, Ref<LoadingScreen> loadingScreen) {
    changingMainScene = true;
    enterMainSceneLocked = true;
    // From here on CurrentScene names the target, even though it may not be loaded yet.
    previousScene = std::exchange(currentScene, scene);
    previousScene->loadProgress = 0;

    if (loadingScreen) {
        loadingScreen->Show();
        // Ends when the loading screen calls MarksLoadingScreenAsShown, so the old scene is not
        // taken down in plain sight.
        co_await Until([this] { return _isLoadingScreenShown; });
    }
    if (const Ref<SceneController> controller = previousScene->GetSceneController()) {
        co_await controller->ExitAndWait();
    }
    if (!IsInitial(*previousScene)) {
        CloseMenus(loadingScreen);
    }
    co_await LoadIfNeeded(scene, loadingScreen);
    // Released before the enter list runs, so that a long list can be cut short by another
    // EnterScene or by StopTasks.
    enterMainSceneLocked = false;
    co_await RunEnterList(scene);

    if (loadingScreen) {
        loadingScreen->Hide();
    }
    // Reset so that the next change waits for its own loading screen to appear.
    _isLoadingScreenShown = false;
    scene->loadProgress = 0;
    changingMainScene = false;
}

Routine Kernel::EnterSecondary(Ref<SceneModel> scene) {
    changingSecondaryScene = true;
    co_await LoadIfNeeded(scene, nullptr);
    co_await RunEnterList(scene);
    changingSecondaryScene = false;
}

Routine Kernel::ExitSecondary(Ref<SceneModel> scene) {
    changingSecondaryScene = true;
    if (const Ref<SceneController> controller = scene->GetSceneController()) {
        // The exit has to finish before the unload, because the controller is a node of the scene
        // that goes away.
        co_await controller->ExitAndWait();
    }
    co_await SceneLoad::UnloadScene(scene->sceneName);
    co_await EndOfFrame();
    changingSecondaryScene = false;
}

Routine Kernel::LoadIfNeeded(Ref<SceneModel> scene, Ref<LoadingScreen> loadingScreen) {
    if (Scenes::FindLoaded(scene->sceneName)) {
        co_return;
    }
    const RoutineHandle load = StartLastingRoutine(SceneLoad::LoadScene(scene));
    while (load.IsRunning()) {
        ShowProgress(loadingScreen, scene->loadProgress);
        co_await NextFrame();
    }
    // The loop can end before it has shown the last progress, so the bar is filled here.
    ShowProgress(loadingScreen, 1);
}

Routine Kernel::RunEnterList(Ref<SceneModel> scene) {
    // The initial scene gets no enter list from a change; going back to it ends with the load.
    if (const Ref<SceneController> controller = IsInitial(*scene) ? nullptr : scene->GetSceneController()) {
        co_await controller->EnterAndWait();
    }
}

void Kernel::AbandonMainSceneChange() {
    // A stopped routine never reaches its last lines, so both flags are cleared here. Otherwise
    // every later main scene would be refused.
    _mainSceneChange.Stop();
    changingMainScene = false;
    enterMainSceneLocked = false;
}

void Kernel::EnterCurrentScene() {
    if (!currentScene) {
        Debug::LogError("Missing reference to the current scene model in kernel");
        return;
    }
    const Ref<SceneController> controller = currentScene->GetSceneController();
    if (!controller) {
        Debug::LogError("Missing reference to the Scene Controller in the scene model named " +
                        currentScene->sceneName);
        return;
    }
    // An error from the enter list is reported here and does not break out of the boot routine.
    try {
        controller->Enter();
    } catch (const Error& error) {
        Faults::Report(
            fmt::format("Unable to enter current scene from kernel with error:\n{}\n{}", error.what(), error.Trace()));
    }
}

void Kernel::CloseMenus(const Ref<LoadingScreen>& loadingScreen) {
    if (!_menuController) {
        return;
    }
    // If the loading screen has a menu of its own, only popups are closed.
    if (loadingScreen && loadingScreen->loadingMenu) {
        _menuController->CloseAllPopupsNow(nullptr);
    } else {
        _menuController->CloseAllNow();
    }
}

} // namespace game
