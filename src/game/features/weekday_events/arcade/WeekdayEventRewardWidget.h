#pragma once

#include "game/features/weekday_events/arcade/WeekdayEventRewardListWidgetUIModel.h"
#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/pools/AlternateTemplateBatchedWidgetsPool.h"

namespace engine {
class Label;
class RectTransform;
}

namespace game {

class MinigamesRewardInfoWidgetPool;

/// What a reward holds, in one of its two looks.
class WeekdayEventRewardBaseState : public StateWidget<IWeekdayEventRewardWidgetUIModel> {
public:
    static void Describe(Type<WeekdayEventRewardBaseState>& type);

    void Refresh() override;

private:
    Ref<MinigamesRewardInfoWidgetPool> _pool;
};

class WeekdayEventRewardNOT_CLAIMEDState
    : public StateFor<WeekdayEventRewardBaseState, IWeekdayEventRewardWidgetUIModel::eState::NOT_CLAIMED> {};
class WeekdayEventRewardCLAIMEDState
    : public StateFor<WeekdayEventRewardBaseState, IWeekdayEventRewardWidgetUIModel::eState::CLAIMED> {};

/// One reward in the list of an event.
class WeekdayEventRewardWidget : public WidgetWithStates<IWeekdayEventRewardWidgetUIModel> {
public:
    static void Describe(Type<WeekdayEventRewardWidget>& type);

    /// Where its goal stands on the bar.
    Ref<RectTransform> PointsLayout() const;

protected:
    void RefreshInternal() override;

private:
    Ref<Label> _pointsLabel;
    Ref<RectTransform> _pointsLayout;
};

class WeekdayEventRewardWidgetPool
    : public AlternateTemplateBatchedWidgetsPool<WeekdayEventRewardWidget, IWeekdayEventRewardWidgetUIModel> {};

} // namespace game
