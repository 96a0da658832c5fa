/*
 * Shows the survey as a task, which stays open until the survey system calls back. The base class
 * asks for the popup without conditions. The derived class looks at the loaded save and the
 * tutorials first, and completes at once if either rules the survey out.
 */
#include "game/base/kernel/tasks/Task.h"
#include "game/boot/saves/MarketSaveModel.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/survey/SurveyPopupSystem.h"
#include "game/features/tutorials/TutorialSystem.h"

namespace game {

/// Completes when the survey has ended.
class TaskShowSurveyPopup : public Task {
public:
    static void Describe(Type<TaskShowSurveyPopup>& type);

protected:
    // The callback is weak, so the system that stores it does not keep this task alive.
    void DoStart() override { _surveyPopupSystem->ShowPopup(Action<>(this, &Task::Complete).Weakly()); }

private:
    Inject<ISurveyPopupSystem> _surveyPopupSystem;
};

DESCRIBE(TaskShowSurveyPopup) {
    INJECT(_surveyPopupSystem);
}

/// Asks only a returning player, for whom no tutorial is about to start.
class GalvoraTaskShowSurveyPopup : public TaskShowSurveyPopup {
public:
    static void Describe(Type<GalvoraTaskShowSurveyPopup>& type);

private:
    void DoStart() override {
        const Ref<MarketSaveModel> save = _saveSystem->LastLoadedSaveModel;
        // No save, or one with timestamp 0, means the player is not a returning one. The null
        // check has to stay in front of the timestamp.
        if (save && save->timestamp > 0 && !_tutorialSystem->ShouldStartAnyEntryTutorial()) {
            TaskShowSurveyPopup::DoStart();
        } else {
            Complete();
        }
    }

    Inject<TutorialSystem> _tutorialSystem;
    Inject<SaveSystem> _saveSystem;
};

DESCRIBE(GalvoraTaskShowSurveyPopup) {
    INJECT(_tutorialSystem, _saveSystem);
}

} // namespace game
