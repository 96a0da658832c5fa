#pragma once

#include "engine/animation/Animator.h"
#include "game/base/kernel/feedback/AnimationReporters.h"
#include "game/features/rotating_events/ui/hud/QuestRotatingEventBoardWidgetUIModel.h"
#include "game/ui/widgets/base/StateAnimationData.h"
#include "game/ui/widgets/base/WidgetWithListenedStates.h"

namespace game {

/// Hears the button of a set that is complete.
class IQuestSetPreviewWidgetEventsListener : public virtual Object {
public:
    virtual void OnClaimQuestSetRewardPreviewButtonClicked() = 0;
};

/// How the preview moves into each of its states. It knows when such a move is under way.
class QuestSetPreviewAnimationData : public StateAnimationData<IQuestSetPreviewWidgetUIModel::eState>,
                                     public IAnimationEnterListener,
                                     public IAnimationFinishListener {
public:
    static void Describe(Type<QuestSetPreviewAnimationData>& type);

    /// In seconds.
    float ShowProgressLength() const;
    bool IsPlayingTransition() const { return _isPlayingTransition; }

    void OnAnimationEnter(Animator& source, const AnimatorStateInfo& stateInfo, int layerIndex) override;
    void OnAnimationFinished(Animator& source, const AnimatorStateInfo& stateInfo, int layerIndex) override;

    Event<> onTransitionFinished;

protected:
    void OnDisable() override { _isPlayingTransition = false; }

private:
    Ref<AnimationClip> _showProgressClip;
    bool _isPlayingTransition = false;
};

/// The event's ride, in place of which it shows a set of quests for a moment as that grows, and then its reward.
class QuestSetPreviewWidget
    : public WidgetWithListenedStates<IQuestSetPreviewWidgetUIModel, IQuestSetPreviewWidgetEventsListener> {
public:
    static void Describe(Type<QuestSetPreviewWidget>& type);

    bool IsShowingProgress() const { return _progressView.IsRunning(); }
    bool IsPlayingTransition() const;

protected:
    void InitializeInternal() override;
    void RefreshInternal() override;
    void OnStateChanged() override;

private:
    /// A change that comes during a move waits for its end.
    void FollowModel();
    Routine ShowProgressView();

    Ref<QuestSetPreviewAnimationData> _stateAnimationData;
    float _progressStayTime = 2; ///< In seconds.
    std::optional<int> _prevProgress;
    RoutineHandle _progressView;
};

} // namespace game
