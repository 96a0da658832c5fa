/*
 * Runs one tutorial as a state graph and reports its level to the server. A caller asks
 * CanBeEnabled, sets finishCallback and then calls Enable, which picks the state to resume at,
 * marks the user model and starts the graph. The graph's finish actions lead back to
 * OnGraphFinished, which runs the callback. Levels are read from the dynamic model, and the
 * setters compare with it before they send a new one.
 */
#include "game/features/tutorials/framework/TutorialController.h"

#include "engine/graphs/StateMachine.h"
#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/progress/ProgressDynamicModel.h"
#include "game/base/data/settings/GameSettings.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/ProgressCalls.h"
#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/tutorials/FilteredInputModule.h"
#include "game/features/tutorials/framework/TutorialActions.h"

namespace game::framework {
namespace {

// Lies below 0, so a missing record differs from a record at level 0.
constexpr int NoProgress = -1;

bool ResumesBefore(const Ref<ResumableTutorialStep>& step, const Ref<ResumableTutorialStep>& earliest) {
    return step && step->ShouldResume() && (!earliest || step->Step() < earliest->Step());
}

} // namespace

DESCRIBE(TutorialController) {
    INJECT(userModel, inputModule, analyticsProvider, audioSystem, gameDynamicModel, callFactory, _gameSettings);
    FIELDS(tutorialId);
    OPTIONAL_FIELDS(fsm);
}

// A missing graph refuses, while a missing condition allows. The setting that turns tutorials off
// counts in debug builds only.
bool TutorialController::CanBeEnabled() const {
    if (!fsm || (Debug::IsDebugBuild() && _gameSettings->TUTORIAL_DISABLED)) {
        return false;
    }
    const Ref<ITutorialCondition> condition = GetComponent<ITutorialCondition>();
    return (!condition || condition->CanEnableTutorial()) && !IsTutorialCompleted();
}

void TutorialController::Enable() {
    if (isRunning) {
        return;
    }
    const int resumeState = FindResumeState();
    if (resumeState == StateGraph::NoState) {
        // SetProgress refuses when completion is already on record, so the completion event is not
        // sent again. The callback runs either way.
        if (SetProgress(COMPLETED_PROGRESS_LEVEL)) {
            TrackTutorialCompletion();
        }
        finishCallback();
        return;
    }
    for (const Ref<StateAction>& action : fsm->Actions()) {
        if (const Ref<FinishTutorialOLD> finish = action.As<FinishTutorialOLD>()) {
            finish->finishCallback = Action<>(this, &TutorialController::OnGraphFinished).Weakly();
        }
    }
    isRunning = true;
    userModel->isTutorialRunning = true;
    userModel->currentTutorialId = tutorialId;
    fsm->SetComponentEnabled(true);
    fsm->SwitchTo(resumeState);
}

// One action that is not a willing step with a number below the best so far rules its state out.
// With states at steps 30, 10 and 20, all willing, index 0 is taken, then index 1, and 20 fails
// against 10, so the result is 1.
int TutorialController::FindResumeState() {
    int resumeState = StateGraph::NoState;
    Ref<ResumableTutorialStep> earliest;
    for (int index = 0; index < fsm->States().Count(); ++index) {
        const List<Ref<StateAction>>& actions = fsm->States()[index].actions;
        if (actions.All(
                [&](const auto& it) { return ResumesBefore(it.template As<ResumableTutorialStep>(), earliest); })) {
            resumeState = index;
            earliest = actions.IsEmpty() ? nullptr : actions.Last().As<ResumableTutorialStep>();
        }
    }
    return resumeState;
}

// The running mark is cleared before the callback, so that a callback that calls Enable again is
// not turned away.
void TutorialController::OnGraphFinished() {
    fsm->SetComponentEnabled(false);
    isRunning = false;
    finishCallback();
}

void TutorialController::Disable() {
    isRunning = false;
    // Another tutorial may have put its own id here since, and its marks must stay.
    if (userModel->currentTutorialId == tutorialId) {
        userModel->isTutorialRunning = false;
        userModel->currentTutorialId.clear();
    }
    if (fsm) {
        fsm->SetComponentEnabled(false);
    }
}

// Finds the earliest willing step and skips it with those numbered above it: if that is 20, step
// 10 is left alone and 20 and 30 are skipped. Without a willing step none is skipped, but the
// finish action still runs.
void TutorialController::SkipTutorial() {
    Ref<ResumableTutorialStep> earliest;
    Ref<FinishTutorialOLD> finish;
    for (const StateGraph::State& state : fsm->States()) {
        for (const Ref<StateAction>& action : state.actions) {
            if (ResumesBefore(action.As<ResumableTutorialStep>(), earliest)) {
                earliest = action.As<ResumableTutorialStep>();
                break;
            }
            if (!finish) {
                finish = action.As<FinishTutorialOLD>();
            }
        }
    }
    for (const Ref<StateAction>& action : fsm->Actions()) {
        const Ref<ResumableTutorialStep> step = action.As<ResumableTutorialStep>();
        if (earliest && step && step->Step() >= earliest->Step()) {
            step->SkipTutorialStep();
        }
    }
    if (finish) {
        finish->DoFinishTutorial();
    }
}

bool TutorialController::SetProgress(int level) {
    const bool hasRecord = static_cast<bool>(gameDynamicModel->GetProgressByTemplateId(ProgressId()));
    // Completion is exempt from the comparison. From a record at 30, levels 20 and 30 are refused
    // and 40 is sent; without a record any level is sent.
    const bool isNoRise = level != COMPLETED_PROGRESS_LEVEL && GetProgress() >= level;
    if (hasRecord && (IsTutorialCompleted() || isNoRise)) {
        return false;
    }
    SendLevel(ProgressId(), level);
    return true;
}

bool TutorialController::SetTrackingProgress(int level) {
    if (gameDynamicModel->GetProgressByTemplateId(TrackingProgressId()) && GetTrackingProgress() >= level) {
        return false;
    }
    SendLevel(TrackingProgressId(), level);
    return true;
}

void TutorialController::TrackTutorialCompletion() {
    analyticsProvider->SendEvent(TutorialCompletionEvent(tutorialId));
}

int TutorialController::LevelOf(const std::string& chapter) const {
    const Ref<ProgressDynamicModel> record = gameDynamicModel->GetProgressByTemplateId(chapter);
    return record ? record->currentLevel : NoProgress;
}

void TutorialController::SendLevel(const std::string& chapter, int level) {
    const Ref<CallProgressSet> call = callFactory->Create<CallProgressSet>();
    call->SetChapter(chapter);
    call->SetCurrentLevel(level);
    call->Call({}, {});
}

} // namespace game::framework
