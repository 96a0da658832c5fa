#pragma once

#include "game/features/rotating_events/ui/hud/QuestRotatingEventBoardWidgetUIModel.h"
#include "game/ui/widgets/base/WidgetWithListenedStates.h"

namespace game {

class IQuestSetPreviewWidgetEventsListener : public virtual Object {
public:
    virtual void OnClaimQuestSetRewardPreviewButtonClicked() = 0;
};

/// The event's ride, in place of which it shows a set of quests for a moment as that grows, and then its reward.
class QuestSetPreviewWidget
    : public WidgetWithListenedStates<IQuestSetPreviewWidgetUIModel, IQuestSetPreviewWidgetEventsListener> {
public:
    static void Describe(Type<QuestSetPreviewWidget>& type);

    bool IsShowingProgress() const { return _progressView.IsRunning(); }

protected:
    void RefreshInternal() override;

private:
    Routine ShowProgressView();

    float _progressStayTime = 2;
    std::optional<int> _prevProgress;
    RoutineHandle _progressView;
};

} // namespace game
