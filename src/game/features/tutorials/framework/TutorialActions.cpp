/*
 * Implements actions for a tutorial's state graph: filtering input, playing a sound, storing
 * progress, reporting steps and ending the tutorial. An action is entered through `OnEnter`, which
 * by default calls `Run` and then `Finish`. They reach services and user data through the
 * `TutorialController` on their owner, so the owner must carry that component.
 */
#include "game/features/tutorials/framework/TutorialActions.h"

#include "engine/graphs/StateMachine.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/tutorials/FilteredInputModule.h"
#include "game/features/tutorials/framework/TutorialController.h"

namespace game::framework {

// Nothing waits between the two calls, so this suits work that is done when `Run` returns.
// `PlaySound`, for one, finishes without waiting for the end of the sound.
void TutorialAction::OnEnter() {
    Run();
    Finish();
}

TutorialController& TutorialAction::Controller() const {
    return *Owner().GetComponent<TutorialController>();
}

DESCRIBE(ResumableTutorialStep) {
    FIELDS(tutorialStep);
}

REGISTER(FinishTutorialOLD);

void FinishTutorialOLD::OnEnter() {
    // Finishes before the work, the reverse of `TutorialAction::OnEnter`, so the action is already
    // finished when the callback runs.
    Finish();
    DoFinishTutorial();
}

void FinishTutorialOLD::DoFinishTutorial() {
    TutorialController& controller = Controller();
    controller.inputModule->ClearFilter();
    controller.userModel->isTutorialRunning = false;
    controller.userModel->currentTutorialId.clear();
    controller.TrackTutorialCompletion();
    // Comes last, so that whoever hears of the finish finds the filter cleared and no tutorial
    // marked as running.
    finishCallback();
}

/// Holds the player to one control, and tells the graph whether each touch landed on it.
class FilterInput : public TutorialAction {
public:
    static void Describe(Type<FilterInput>& type) { FIELDS(clickableObject, clickableWithoutCallbackObjects); }

private:
    // The filter outlives this action, which finishes straight away. It stays until it is replaced
    // or cleared, for example by `UnfilterInput` or `FinishTutorialOLD`.
    void Run() override {
        FilteredInputModule& input = *Controller().inputModule;
        input.clickableObject = clickableObject.Value();
        input.clickableWithoutCallbackObjects = clickableWithoutCallbackObjects;
        input.onTouchUnhandled = Sending("OnTouchUnhandled");
        input.onTouchHandled = Sending("OnTouchHandled");
    }

    Action<> Sending(const char* event) const {
        StateMachine& machine = Machine();
        // The action is tied to the machine and not to this step, since touches arrive after the
        // step has finished. `event` is captured as a bare pointer, so it must outlive the action,
        // as a string literal does.
        return Action<>(&machine, [&machine, event] { machine.SendEvent(event); }).Weakly();
    }

    GraphText clickableObject{"fdsagdfhgfdhdgasd"};
    List<std::string> clickableWithoutCallbackObjects;
};
REGISTER(FilterInput);

// Ends what `FilterInput` set up.
class UnfilterInput : public TutorialAction {
    void Run() override { Controller().inputModule->ClearFilter(); }
};
REGISTER(UnfilterInput);

class PlaySound : public TutorialAction {
public:
    static void Describe(Type<PlaySound>& type) { FIELDS(soundName, category, pitch, playMode, priority); }

private:
    void Run() override {
        Controller().audioSystem->Play(soundName.Value(), category, pitch.Value(), playMode, priority);
    }

    GraphText soundName;
    AudioSystem::eCategory category = AudioSystem::eCategory::None;
    GraphFloat pitch{1};
    AudioSystem::ePlayMode playMode = AudioSystem::ePlayMode::OneShot;
    AudioSystem::ePriority priority = AudioSystem::ePriority::Low;
};
REGISTER(PlaySound);

class SetTutorialProgress : public TutorialAction {
public:
    static void Describe(Type<SetTutorialProgress>& type) { FIELDS(progressLevel); }

private:
    void Run() override { Controller().SetProgress(progressLevel.Value()); }

    GraphInt progressLevel;
};
REGISTER(SetTutorialProgress);

/// Reports every step up to this one that has not been reported yet.
class TrackTutorialStep : public TutorialAction {
public:
    static void Describe(Type<TrackTutorialStep>& type) { FIELDS(tutorialStep); }

private:
    void Run() override {
        TutorialController& controller = Controller();
        const int reported = controller.GetTrackingProgress();
        if (reported >= tutorialStep.Value()) {
            return;
        }
        // With step 2 reported and 5 as the target, this sends 3, 4 and 5, and 5 is then stored. A
        // later call for step 4 returns early, so going back in the graph reports nothing twice.
        for (int step = reported + 1; step <= tutorialStep.Value(); ++step) {
            controller.analyticsProvider->SendEvent(
                DesignEvent(std::to_string(step), {}, {"Tutorial", controller.tutorialId}));
        }
        controller.SetTrackingProgress(tutorialStep.Value());
    }

    GraphInt tutorialStep;
};
REGISTER(TrackTutorialStep);

} // namespace game::framework
