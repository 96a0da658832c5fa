/*
 * Switches the preview between the ride, the set's progress and its reward, with a state widget
 * for each. The model chooses the ride or the reward, while the widget itself puts in the progress
 * view when a refresh finds the count has grown. During an animation or that view, a refresh
 * redraws just the current state. The missed switch is made up for when the transition finishes or
 * the routine ends.
 */
#include "game/features/rotating_events/ui/hud/QuestSetPreviewWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/rotating_events/ui/hub/QuestSetRewardWidget.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/widgets/base/PlayStateChange.h"
#include "game/ui/widgets/steps/StepWidget.h"

namespace game {
namespace {

using ePreviewState = IQuestSetPreviewWidgetUIModel::eState;

} // namespace

// Gives the three states the same model and listener types, so each can read the model and the
// claim button can reach the listener.
class QuestSetPreviewBaseState
    : public ListenedStateWidget<IQuestSetPreviewWidgetUIModel, IQuestSetPreviewWidgetEventsListener> {};

class QuestSetPreviewRideState : public StateFor<QuestSetPreviewBaseState, ePreviewState::RIDE> {
public:
    static void Describe(Type<QuestSetPreviewRideState>& type) { FIELDS(_rideImage); }

    void Refresh() override { _rideImage->SetSprite(_model->RideIcon()); }

private:
    Ref<Image> _rideImage;
};

// Entered from ShowProgressView() alone, as the model doesn't return PROGRESS.
class QuestSetPreviewProgressState : public StateFor<QuestSetPreviewBaseState, ePreviewState::PROGRESS> {
public:
    static void Describe(Type<QuestSetPreviewProgressState>& type) {
        FIELDS(_currentProgressLabel, _goalProgressLabel);
        PARTS(_stepWidgetPool);
    }

    void Refresh() override {
        // One set model is kept for all the reads, because each call to QuestSetRewardModel()
        // creates another.
        const Ref<IQuestSetRewardWidgetUIModel> set = _model->QuestSetRewardModel();
        _currentProgressLabel->SetText(NumberUtils::ToReadableValue(set->CurrentProgress()));
        _goalProgressLabel->SetText(NumberUtils::ToReadableValue(set->GoalProgress()));
        _stepWidgetPool->ShowWidgets(set->StepModels());
    }

private:
    Ref<Label> _currentProgressLabel;
    Ref<Label> _goalProgressLabel;
    Ref<StepWidgetPool> _stepWidgetPool;
};

class QuestSetPreviewClaimableState : public StateFor<QuestSetPreviewBaseState, ePreviewState::CLAIMABLE> {
public:
    static void Describe(Type<QuestSetPreviewClaimableState>& type) {
        FIELDS(_rewardImage, _alertLabel);
        PARTS(_button);
    }

    void Refresh() override {
        const Ref<IQuestSetRewardWidgetUIModel> set = _model->QuestSetRewardModel();
        _rewardImage->SetSprite(set->RewardIcon());
        // The number of sets waiting to be claimed, which can be more than one.
        _alertLabel->SetText(NumberUtils::ToReadableValue(set->SetsToClaim()));
    }

protected:
    void SubscribeToEventsInternal() override {
        Listen(_button->onClick, {this, [this] { _listener->OnClaimQuestSetRewardPreviewButtonClicked(); }});
    }

private:
    Ref<GalvoraButton> _button;
    Ref<Image> _rewardImage;
    Ref<Label> _alertLabel;
};

REGISTER(QuestSetPreviewRideState);
REGISTER(QuestSetPreviewProgressState);
REGISTER(QuestSetPreviewClaimableState);

DESCRIBE(QuestSetPreviewAnimationData) {
    FIELDS(_showProgressClip);
}

float QuestSetPreviewAnimationData::ShowProgressLength() const {
    return _showProgressClip->Length();
}

void QuestSetPreviewAnimationData::OnAnimationEnter(Animator& source, const AnimatorStateInfo& stateInfo,
                                                    int layerIndex) {
    // Reports about other animators are ignored; otherwise their moves would hold back this
    // preview or release it too early.
    if (&source == animator.Get()) {
        _isPlayingTransition = true;
    }
}

void QuestSetPreviewAnimationData::OnAnimationFinished(Animator& source, const AnimatorStateInfo& stateInfo,
                                                       int layerIndex) {
    if (&source == animator.Get()) {
        // The flag must drop before the event is raised. FollowModel() listens to it and would
        // return without switching if a transition still seemed to be playing.
        _isPlayingTransition = false;
        onTransitionFinished.Invoke();
    }
}

DESCRIBE(QuestSetPreviewWidget) {
    FIELDS(_stateAnimationData, _progressStayTime);
}

bool QuestSetPreviewWidget::IsPlayingTransition() const {
    // The routine counts as well as the animator, so the progress view isn't cut short while it
    // stands still between two animations.
    return _stateAnimationData->IsPlayingTransition() || IsShowingProgress();
}

void QuestSetPreviewWidget::InitializeInternal() {
    WidgetWithListenedStates::InitializeInternal();
    // Without an earlier value, the first refresh can't be taken for growth, and progress made
    // before isn't played as new.
    _prevProgress.reset();
    // Clearing first keeps a repeated initialization from adding FollowModel() twice. It also
    // removes any other handlers of this event.
    _stateAnimationData->onTransitionFinished.Clear();
    _stateAnimationData->onTransitionFinished.Add({this, &QuestSetPreviewWidget::FollowModel});
}

void QuestSetPreviewWidget::RefreshInternal() {
    const Ref<IQuestSetRewardWidgetUIModel> set = _model->QuestSetRewardModel();
    // Going from 2 to 3 is growth; falling from 3 to 0 is not, nor is a first value.
    const bool hasGrown = _prevProgress && set->CurrentProgress() > *_prevProgress;
    // Stored after the comparison and in every case. Growth that arrives during a transition is
    // therefore used up and doesn't bring the progress view later.
    _prevProgress = set->CurrentProgress();
    if (IsPlayingTransition()) {
        RefreshCurrentState();
    } else if (hasGrown && !set->CanClaim()) {
        // A set that can be claimed skips this view and goes straight to its reward. The handle
        // makes IsShowingProgress() true while the routine runs.
        _progressView = StartRoutine(ShowProgressView());
    } else {
        FollowModel();
    }
}

void QuestSetPreviewWidget::OnStateChanged() {
    PlayStateChange(*_stateAnimationData, _prevState, *_currentState);
}

void QuestSetPreviewWidget::FollowModel() {
    if (!IsPlayingTransition()) {
        SetState(_model->State());
    }
}

Routine QuestSetPreviewWidget::ShowProgressView() {
    SetState(ePreviewState::PROGRESS);
    // Covers the clip and then the stay: a clip of 0.5 seconds with the default 2 waits 2.5
    // seconds.
    co_await Seconds(_stateAnimationData->ShowProgressLength() + _progressStayTime);
    // Sets the state directly because this routine is still running, so FollowModel() would do
    // nothing here. The model is asked after the wait, so changes made meanwhile count.
    SetState(_model->State());
}

} // namespace game
