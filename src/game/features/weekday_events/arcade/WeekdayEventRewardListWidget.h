#pragma once

#include "game/features/weekday_events/arcade/WeekdayEventRewardListWidgetUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
class RectTransform;
class ScrollRect;
}

namespace game {

class MinigameRewardMilestonesProgressBarWidget;
class WeekdayEventRewardWidgetPool;

/// The list has nothing to report: its rewards are claimed in the minigame.
class IWeekdayEventRewardListWidgetEventsListener : public virtual Object {};

/// All rewards of an event in a column or a row, beside a bar that reaches each when its goal is.
class WeekdayEventRewardListWidget
    : public BaseWidgetOf<IWeekdayEventRewardListWidgetUIModel, IWeekdayEventRewardListWidgetEventsListener> {
public:
    static void Describe(Type<WeekdayEventRewardListWidget>& type);

protected:
    void RefreshInternal() override;

private:
    /// Rows that are used again keep their old places. Answers their goals' rectangles.
    List<Ref<RectTransform>> PutInOrder();
    void RefreshBar(const List<Ref<RectTransform>>& goals);

    Ref<WeekdayEventRewardWidgetPool> _rewardWidgetPool;
    Ref<WeekdayEventRewardWidgetPool> _finalRewardWidgetPool;
    Ref<MinigameRewardMilestonesProgressBarWidget> _milestonesProgressBar;
    Ref<Label> _currentPointsLabel;
    Ref<ScrollRect> _scrollView;
};

} // namespace game
