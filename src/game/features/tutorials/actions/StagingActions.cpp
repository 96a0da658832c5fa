// What a tutorial's graph can show, lock and move. Only graphs name these classes.

#include "engine/core/Time.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/pirates/PiratesMinigameController.h"
#include "game/features/offers/review/IReviewSystem.h"
#include "game/features/tutorials/TutorialController.h"
#include "game/features/tutorials/TutorialsController.h"
#include "game/features/tutorials/actions/TutorialAction.h"

namespace game::actions {

// Progress.

class CompleteTutorialStep : public InstantTutorialAction {
public:
    static void Describe(Type<CompleteTutorialStep>& type) { FIELDS(Tutorial, Step); }

private:
    // Completes one step, not the whole tutorial; `FinishTutorial` is the action that ends it.
    void Run() override { TutorialSystem->CompleteStep(Tutorial, Step.Value()); }

    // A plain enum and not a graph variable, so it is fixed in the action's settings. It is None
    // until one is chosen.
    ETutorial Tutorial = ETutorial::None;
    GraphInt Step;
};
REGISTER(CompleteTutorialStep);

// Only tries: the result is not looked at here, so the graph cannot learn from this action whether
// the tutorial began.
class StartTutorial : public InstantTutorialAction {
public:
    static void Describe(Type<StartTutorial>& type) { FIELDS(Tutorial); }

private:
    void Run() override { TutorialSystem->TryStartTutorial(Tutorial); }

    ETutorial Tutorial = ETutorial::None;
};
REGISTER(StartTutorial);

class FinishTutorial : public InstantTutorialAction {
public:
    static void Describe(Type<FinishTutorial>& type) { FIELDS(Tutorial); }

private:
    void Run() override {
        // The lock is lifted before the tutorial ends, so that touches locked by its graph do not
        // stay locked after it.
        TutorialSystem->UnlockInput();
        TutorialSystem->FinishTutorial(Tutorial);
    }

    ETutorial Tutorial = ETutorial::None;
};
REGISTER(FinishTutorial);

/// Ends it, if it plays, without completing it.
class PostponeTutorial : public InstantTutorialAction {
public:
    static void Describe(Type<PostponeTutorial>& type) { FIELDS(Tutorial); }

private:
    void Run() override {
        TutorialsController& tutorials = *TutorialSystem->Controller();
        // Postponed whether or not it is playing; only the clean-up below depends on that. The
        // tutorial needs a controller, since the result of the search is used at once.
        tutorials.FindController(Tutorial)->Postpone();
        // Asked before `FinishTutorial`, which would change the answer. For a tutorial that is
        // playing, touches are unlocked first, then it is ended, and only then may `StartTutorial`
        // begin another.
        if (tutorials.IsPlaying(Tutorial)) {
            TutorialSystem->UnlockInput();
            tutorials.FinishTutorial(Tutorial);
            TutorialSystem->StartTutorial();
        }
    }

    ETutorial Tutorial = ETutorial::None;
};
REGISTER(PostponeTutorial);

// Sends the request and does not wait for what the player does with it.
class RequestReview : public InstantTutorialAction {
public:
    static void Describe(Type<RequestReview>& type) { INJECT(_reviewSystem); }

private:
    void Run() override { _reviewSystem->RequestReview(); }

    Inject<IReviewSystem> _reviewSystem;
};
REGISTER(RequestReview);

// The dialog, the hands and the cover.

/// Finishes when the player has dismissed the line.
class ShowDialog : public TutorialAction {
public:
    static void Describe(Type<ShowDialog>& type) {
        FIELDS(MessageKey, MessageSheet, MessageIcon, HideOnExit, Face, Character);
    }

private:
    void OnEnter() override {
        // The action stays open after this call. What ends it is `OnLineDismissed`, which the
        // dialog calls back.
        TutorialSystem->ShowDialog(MessageKey.Value(), MessageSheet.Value(), MessageIcon.Value(), Character, Face,
                                   {this, &ShowDialog::OnLineDismissed});
    }

    // With `HideOnExit` the action ends only when the dialog has been hidden. Without it the
    // action ends at once and the dialog stays up, which suits several lines in a row; the last of
    // them needs `HideOnExit` or a `HideDialog` after it.
    void OnLineDismissed() {
        if (HideOnExit.Value()) {
            TutorialSystem->HideDialog(Finishing());
        } else {
            Finish();
        }
    }

    GraphText MessageKey;
    // Lines are taken from the characters' sheet unless the graph names another.
    GraphText MessageSheet{TutorialsController::CHARACTER_SHEET};
    GraphText MessageIcon;
    GraphBool HideOnExit;
    TutorialDialog::Face Face = TutorialDialog::Face::Face1;
    TutorialDialog::Character Character = TutorialDialog::Character::Base;
};
REGISTER(ShowDialog);

// Passes its finish to the dialog system, so the next step waits until the dialog is hidden.
class HideDialog : public TutorialAction {
    void OnEnter() override { TutorialSystem->HideDialog(Finishing()); }
};
REGISTER(HideDialog);

// Points at an element found by name, moved by `Offset`. If the element is not found no pointer is
// shown and the graph goes on, so a wrong name does not block the tutorial.
class ShowUiPointerOverElement : public InstantTutorialAction {
public:
    static void Describe(Type<ShowUiPointerOverElement>& type) { FIELDS(ElementName, Offset, ShouldFlip); }

private:
    void Run() override {
        if (const Ref<Node> element = FindElement(ElementName.Value())) {
            TutorialSystem->ShowUiPointer(*element, Offset.Value().x, Offset.Value().y, ShouldFlip.Value());
        }
    }

    GraphText ElementName;
    GraphVec2 Offset;
    GraphBool ShouldFlip;
};
REGISTER(ShowUiPointerOverElement);

class HideUiPointer : public InstantTutorialAction {
    void Run() override { TutorialSystem->HideUiPointer(); }
};
REGISTER(HideUiPointer);

// Takes its target from a graph variable, such as one set by the actions that find or spawn
// things. `Offset` is added to the position in the world: a node at (2, 0, 5) with an offset of
// (0, 1, 0) puts the hand at (2, 1, 5).
class ShowWorldPointerOverElement : public TutorialAction {
public:
    static void Describe(Type<ShowWorldPointerOverElement>& type) { FIELDS(SceneElement, Offset); }

private:
    void OnEnter() override {
        if (const Ref<Node> element = SceneElement.Value()) {
            TutorialSystem->ShowWorldPointer(element->Position() + Offset.Value(), Finishing());
        } else {
            // Without a target nobody would call `Finishing()`, and the graph would wait here
            // without end.
            Finish();
        }
    }

    GraphNode SceneElement;
    GraphVec3 Offset;
};
REGISTER(ShowWorldPointerOverElement);

/// The hand always faces the camera, whatever the `Rotation`.
class ShowWorldPointerOverFindElement : public TutorialAction {
public:
    static void Describe(Type<ShowWorldPointerOverFindElement>& type) { FIELDS(ElementName, Offset, Rotation); }

private:
    void OnEnter() override {
        if (const Ref<Node> element = FindElement(ElementName.Value())) {
            TutorialSystem->ShowWorldPointer(element->Position() + Offset.Value(), Finishing(), Rotation.Value());
        } else {
            // Finished by hand for the same reason as in `ShowWorldPointerOverElement`: no
            // pointer, no callback.
            Finish();
        }
    }

    GraphText ElementName;
    GraphVec3 Offset;
    GraphVec3 Rotation;
};
REGISTER(ShowWorldPointerOverFindElement);

// Unlike `HideUiPointer`, this one waits for the callback before the graph moves on.
class HideWorldPointer : public TutorialAction {
    void OnEnter() override { TutorialSystem->HideWorldPointer(Finishing()); }
};
REGISTER(HideWorldPointer);

// The finish is handed to the cover, so steps placed after this one start when the cover reports
// that it is done.
class ShowBlackCover : public TutorialAction {
public:
    static void Describe(Type<ShowBlackCover>& type) { FIELDS(Duration); }

private:
    void OnEnter() override { TutorialSystem->ShowBlackCover(Duration.Value(), Finishing()); }

    GraphFloat Duration;
};
REGISTER(ShowBlackCover);

class HideBlackCover : public TutorialAction {
public:
    static void Describe(Type<HideBlackCover>& type) { FIELDS(Duration); }

private:
    void OnEnter() override { TutorialSystem->HideBlackCover(Duration.Value(), Finishing()); }

    GraphFloat Duration;
};
REGISTER(HideBlackCover);

// Time.

class PauseSystems : public InstantTutorialAction {
    // Stays in force after the action has ended; `ResumeSystems` is its counterpart, and a graph
    // that pauses should reach it on every branch.
    void Run() override { TutorialSystem->PauseSystems(); }
};
REGISTER(PauseSystems);

class ResumeSystems : public InstantTutorialAction {
    void Run() override { TutorialSystem->ResumeSystems(); }
};
REGISTER(ResumeSystems);

// Sets the scale for the whole game and not just for this graph. It is not put back when the
// action ends, so a graph that slows time needs a second one of these with 1, which is also the
// default.
class SetTimescale : public InstantTutorialAction {
public:
    static void Describe(Type<SetTimescale>& type) { FIELDS(timeScale); }

private:
    void Run() override { Time::SetScale(timeScale); }

    float timeScale = 1;
};
REGISTER(SetTimescale);

/// This and the next change nothing: it is `DisableCarSpawning` that keeps cars away.
class PauseCarsSpawning : public InstantTutorialAction {
    void Run() override {}
};
REGISTER(PauseCarsSpawning);

class ResumeCarsSpawning : public InstantTutorialAction {
    void Run() override {}
};
REGISTER(ResumeCarsSpawning);

/// Keeps the pirates' chests open, or lets them close and be shuffled.
class SetPirateMinigameBlockShuffle : public InstantTutorialAction {
public:
    static void Describe(Type<SetPirateMinigameBlockShuffle>& type) {
        INJECT(_minigamesSystem);
        FIELDS(_block);
    }

private:
    void Run() override {
        // The cast gives null when no minigame is playing or another one is, and then the setting
        // is dropped, not kept for later. The action has to run while the pirates' game is on.
        if (const auto game = _minigamesSystem->PlayingMinigame().As<PiratesMinigameController>()) {
            game->SetBlockShuffle(_block.Value());
        }
    }

    Inject<IMinigamesSystem> _minigamesSystem;
    GraphBool _block;
};
REGISTER(SetPirateMinigameBlockShuffle);

// Touches.

class LockInput : public InstantTutorialAction {
    void Run() override { LockEverything(); }
};
REGISTER(LockInput);

// Hands over the name only and does not look for the element here, so nothing in this action tells
// the graph whether the element exists.
class LockInputToElement : public InstantTutorialAction {
public:
    static void Describe(Type<LockInputToElement>& type) { FIELDS(ElementName); }

private:
    void Run() override { TutorialSystem->LockInput(ElementName.Value()); }

    GraphText ElementName;
};
REGISTER(LockInputToElement);

class LockInputToGenerator : public InstantTutorialAction {
public:
    static void Describe(Type<LockInputToGenerator>& type) { FIELDS(GeneratorType); }

private:
    void Run() override { TutorialSystem->LockInputToGeneratorType(GeneratorType); }

    // ZONE is the same type that `FindGeneratorBuild` looks for, so by default both deal with the
    // same kind of ride.
    SelectController::eType GeneratorType = SelectController::eType::ZONE;
};
REGISTER(LockInputToGenerator);

// Lifts the locks from a graph that goes on playing. `FinishTutorial` does the same by itself, as
// does `PostponeTutorial` for a tutorial that is playing.
class UnlockInput : public InstantTutorialAction {
    void Run() override { TutorialSystem->UnlockInput(); }
};
REGISTER(UnlockInput);

// The camera.

class LockCamera : public InstantTutorialAction {
    void Run() override { TutorialSystem->LockCamera(); }
};
REGISTER(LockCamera);

class UnlockCamera : public InstantTutorialAction {
    void Run() override { TutorialSystem->UnlockCamera(); }
};
REGISTER(UnlockCamera);

// Does nothing when the variable holds no node, so the camera keeps the state it had.
class LockCameraOnElement : public InstantTutorialAction {
public:
    static void Describe(Type<LockCameraOnElement>& type) { FIELDS(SceneObject); }

private:
    void Run() override {
        if (const Ref<Node> element = SceneObject.Value()) {
            TutorialSystem->LockCameraOnElement(*element);
        }
    }

    GraphNode SceneObject;
};
REGISTER(LockCameraOnElement);

// Goes with `LockCameraOnElement`. It calls a different method from `UnlockCamera`, so each lock
// should be released by its own action.
class UnlockCameraFromSceneElement : public InstantTutorialAction {
    void Run() override { TutorialSystem->UnlockCameraFromSceneElement(); }
};
REGISTER(UnlockCameraFromSceneElement);

// Moves to a fixed point in the world and holds the graph until the camera system calls back.
class MoveCamera : public TutorialAction {
public:
    static void Describe(Type<MoveCamera>& type) { FIELDS(FocusPoint, Duration); }

private:
    void OnEnter() override { TutorialSystem->MoveCamera(FocusPoint.Value(), Duration.Value(), Finishing()); }

    GraphVec3 FocusPoint;
    GraphFloat Duration;
};
REGISTER(MoveCamera);

// Reads the node's position once, on entering; an element that moves during `Duration` is not
// followed. For that there is `LockCameraOnElement`.
class MoveCameraOverElement : public TutorialAction {
public:
    static void Describe(Type<MoveCameraOverElement>& type) { FIELDS(SceneObject, Duration); }

private:
    void OnEnter() override {
        if (const Ref<Node> element = SceneObject.Value()) {
            TutorialSystem->MoveCamera(element->Position(), Duration.Value(), Finishing());
        } else {
            // With no node the camera does not move, so the action has to end itself or the graph
            // would stop here.
            Finish();
        }
    }

    GraphNode SceneObject;
    GraphFloat Duration;
};
REGISTER(MoveCameraOverElement);

} // namespace game::actions
