#pragma once

#include "game/base/kernel/scenes/KernelSettings.h"

namespace game {

class IGameStaticModel;
class LoadingScreen;
class MenuController;
class TaskManager;
class UserModel;

/// The root of the running app: it runs the boot list, and it alone changes scenes.
class Kernel : public Component, public IInitializable {
public:
    static void Describe(Type<Kernel>& type);

    /// The running kernel, if there is one.
    static Ref<Kernel> Instance();

    void Initialize() override;

    /// Runs the boot list and then the current scene's enter list.
    void StartTasks();

    /// Also gives up a change of scene that waits for the enter list which this stops.
    void StopTasks();

    /// A main scene is refused while another is still being loaded. A secondary one gets no loading screen.
    void EnterScene(int sceneId, const Ref<LoadingScreen>& loadingScreen = nullptr);
    void EnterScene(const Ref<SceneModel>& scene, const Ref<LoadingScreen>& loadingScreen = nullptr);
    void ExitSecondaryScene(const Ref<SceneModel>& scene);

    /// Abandons a change of scene and goes back to the previous one.
    void RestartScene();

    /// A loading screen says that it has fully appeared, which a change of scene waits for.
    void MarksLoadingScreenAsShown() { _isLoadingScreenShown = true; }

    /// The main scene that the app is in, or is changing to.
    const Ref<SceneModel>& CurrentScene() const { return currentScene; }
    const Ref<SceneModel>& PreviousScene() const { return previousScene; }
    bool ChangingMainScene() const { return changingMainScene; }
    bool EnterMainSceneLocked() const { return enterMainSceneLocked; }
    bool ChangingSecondaryScene() const { return changingSecondaryScene; }

    Inject<KernelSettings> settings;
    Inject<UserModel> player;
    Inject<IGameStaticModel> gameData;

protected:
    void OnStart() override;

private:
    Routine Boot();
    Routine ChangeMainScene(Ref<SceneModel> scene, Ref<LoadingScreen> loadingScreen);
    Routine EnterSecondary(Ref<SceneModel> scene);
    Routine ExitSecondary(Ref<SceneModel> scene);
    Routine LoadIfNeeded(Ref<SceneModel> scene, Ref<LoadingScreen> loadingScreen);
    Routine RunEnterList(Ref<SceneModel> scene);
    void AbandonMainSceneChange();
    void EnterCurrentScene();
    void CloseMenus(const Ref<LoadingScreen>& loadingScreen);
    bool IsInitial(const SceneModel& scene) const { return scene.id == settings->initialSceneId; }

    Inject<MenuController> _menuController;
    Ref<TaskManager> tasks;
    Ref<SceneModel> currentScene;
    Ref<SceneModel> previousScene;
    RoutineHandle _boot;
    RoutineHandle _mainSceneChange;
    RoutineHandle _secondarySceneExit;
    bool changingMainScene = false;
    bool enterMainSceneLocked = false;
    bool changingSecondaryScene = false;
    bool _isLoadingScreenShown = false;
};

} // namespace game
