/*
 * Wraps the survey system's Initialize in a task that completes within DoStart.
 */
#include "game/base/kernel/tasks/Task.h"
#include "game/features/survey/SurveyPopupSystem.h"

namespace game {

/// Starts the survey's downloads.
class TaskInitializeSurveyPopup : public Task {
public:
    static void Describe(Type<TaskInitializeSurveyPopup>& type);

private:
    void DoStart() override {
        _surveyPopupSystem->Initialize();
        // Completes without waiting for the downloads, which go on in the background.
        Complete();
    }

    Inject<ISurveyPopupSystem> _surveyPopupSystem;
};

DESCRIBE(TaskInitializeSurveyPopup) {
    INJECT(_surveyPopupSystem);
}

} // namespace game
