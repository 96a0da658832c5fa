#pragma once

#include "game/features/tutorials/ETutorial.h"
#include "game/features/tutorials/TutorialDialog.h"

namespace engine {
class Image;
class StateMachine;
} // namespace engine

namespace game {

class CameraMovementController;
class CarController;
class GameplaySystem;
class IScreenPointerService;
class IWorldPointerService;
class MarketSystem;
class TutorialController;

/// The tutorials' side of the scene: their graphs, of which one plays at a time, and the dialog, the hands and the
/// black cover that those work with. `TutorialSystem` decides what plays.
class TutorialsController : public Component {
public:
    static constexpr const char* BASE_CHARACTER_KEY = "CHARACTER_NAME";
    static constexpr const char* EVENT_CHARACTER_KEY = "EVENT_CHARACTER_NAME";
    static constexpr const char* CHARACTER_SHEET = "TUTORIAL";
    static constexpr const char* DEFAULT_CHARACTER_ID = "DEFAULT";

    static void Describe(Type<TutorialsController>& type);

    /// Runs at every load of the park, and stops whatever is playing then.
    void Initialize();

    // The graphs.

    /// Stops the one that is playing, without completing it.
    void StartTutorial(ETutorial id);
    void FinishTutorial(ETutorial id);
    bool IsPlaying(ETutorial id) const;
    bool IsPlayingAnyTutorial() const;
    ETutorial CurrentTutorial() const;
    const Ref<TutorialController>& CurrentController() const { return _currentController; }
    Ref<TutorialController> FindController(ETutorial id) const;

    /// Does nothing while none plays.
    void SendEventToController(const std::string& eventName);

    // A graph's variables for things in the park. It declares those that it wants.

    void SetVariables(StateMachine& graph) const;
    Ref<Node> GetSceneObjectReference(const std::string& name) const;
    void SetSceneObjectReference(const std::string& name, const Ref<Node>& sceneObject) const;

    // What the player is shown.

    void ShowDialog(const std::string& messageKey, const std::string& sheet, const std::string& messageIcon,
                    TutorialDialog::Character character, TutorialDialog::Face face, const Action<>& onLineDispatched,
                    const Action<>& onLineFinishedDisplaying = {});
    void HideDialog(const Action<>& onFinished, bool instantly = false);
    bool IsDialogVisible() const { return _floatingDialog && _floatingDialog->IsVisible(); }
    void ShowBlackCover(float duration, const Action<>& onFinished);
    void HideBlackCover(float duration, const Action<>& onFinished, bool instantly = false);
    void ShowUiPointer(Node& element, Vec2 offset, bool shouldFlip);
    void HideUiPointer(bool instant);
    /// The hand faces the camera, whatever the rotation.
    void ShowWorldPointer(Vec3 worldPoint, const Action<>& onFinished, Vec3 rotation);
    void HideWorldPointer(bool instant, const Action<>& onFinished = {});

    // The park and its camera.

    void PauseSystems();
    void ResumeSystems();
    Ref<CarController> GetCarGoingToParking();
    void MoveCamera(Vec3 focusPoint, float duration, const Action<>& onFinish);
    bool IsCameraLocked() const;
    void LockCamera();
    void UnlockCamera();
    void LockCameraOnElement(Node& sceneObject);
    void UnlockCameraFromSceneElement() { UnlockCamera(); }

    Action<> OnDialogLineFinishedDisplaying;
    Action<> OnDialogLineDismissed;
    Action<> OnDialogClosed;

private:
    void SubscribeToEvents();
    void UnSubscribeToEvents();
    Ref<TutorialController> FindControllerOrComplain(ETutorial id) const;
    void SetRideVariables(StateMachine& graph) const;
    void SetFacilityVariables(StateMachine& graph) const;

    Inject<GameplaySystem> _gameplaySystem;
    Inject<MarketSystem> _marketSystem;
    Inject<IScreenPointerService> _screenPointerService;
    Inject<IWorldPointerService> _worldPointerService;

    Ref<CameraMovementController> _worldCamera;
    Ref<Image> _blackCover;
    Ref<Node> _tutorialCanvas;
    Ref<TutorialDialog> _floatingDialog;

    List<Ref<TutorialController>> _tutorials;
    Ref<TutorialController> _currentController;
};

} // namespace game
