#pragma once

#include "game/features/tutorials/ETutorial.h"
#include "game/park/selection/SelectSystem.h"

namespace game {

class FilteredInputModule;
class GalvoraUISystem;

/// Runs the tutorials.
class TutorialsController : public virtual Object {
public:
    bool IsPlaying(ETutorial tutorial) const;
    void SendEventToController(const std::string& eventName);
};

/// How far the player is through one tutorial.
class Tutorial : public virtual Object {
public:
    bool IsCompleted() const { return LastCompletedStep >= Steps; }

    ETutorial Id = ETutorial::None;
    int Steps = 0;
    int LastCompletedStep = 0;
};

/// Guides the player through what is new. Its locks also keep the park still during the start and an evolution.
class TutorialSystem : public virtual Object {
public:
    static void Describe(Type<TutorialSystem>& type);

    void Initialize();

    /// Empty while no tutorials are loaded.
    Ref<TutorialsController> Controller() const;
    Ref<Tutorial> FindTutorial(ETutorial tutorial) const;
    bool IsCompleted(ETutorial tutorial) const;
    bool IsAnyTutorialRunning() const;
    /// The very first tutorial, during which the park runs at a pace of its own.
    bool IsBasicTutorialPlaying() const {
        return tutorialsActive && Controller() && Controller()->IsPlaying(ETutorial::Basic);
    }

    bool ShouldStartAnyTutorial() const;
    bool ShouldStartAnyEntryTutorial() const;
    void StartTutorial();

    /// Leaves only the control of that name clickable; the park can be neither tapped nor moved.
    void LockInput(const std::string& allowedElementName);
    /// No control is clickable, and in the park only what is of one type.
    void LockInputToGeneratorType(SelectController::eType type);
    void UnlockInput();

    void LockCamera();
    void UnlockCamera();
    void LockCameraOnElement(Node& sceneObject);
    void UnlockCameraFromSceneElement() { UnlockCamera(); }
    void MoveCamera(Vec3 focusPoint, float duration, const Action<>& onFinish = {});

    FilteredInputModule& Input() const;

    bool tutorialsActive = false;
    Event<> OnCurrentTutorialFinished;
    Event<> OnEvolutionTutorialFinished;

private:
    Inject<SelectSystem> _selectSystem;
    Inject<FilteredInputModule> _input;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
