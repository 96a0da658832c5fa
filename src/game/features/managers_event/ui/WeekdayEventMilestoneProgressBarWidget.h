#pragma once

#include "game/features/managers_event/ui/WeekdayEventMilestoneWidget.h"
#include "game/ui/widgets/bars/MilestonesProgressBarWidget.h"

namespace engine {
class Label;
class RectTransform;
} // namespace engine

namespace game {

class IWeekdayEventPerkRewardUIModel;

/// The bar between the event's two tracks. Its handle shows the player's points until the last goal is reached.
class WeekdayEventMilestoneProgressBarWidget
    : public MilestonesProgressBarWidget<WeekdayEventMilestoneWidgetsPool, WeekdayEventMilestoneWidget> {
public:
    static void Describe(Type<WeekdayEventMilestoneProgressBarWidget>& type);

    void SetListener(const Ref<IWeekdayEventMilestoneWidgetEventsListener>& listener);
    void SetRewards(const List<Ref<IWeekdayEventPerkRewardUIModel>>& rewards);

protected:
    void RefreshInternal() override;

private:
    Ref<RectTransform> _currentPoints;
    Ref<Label> _currentPointsLabel;
};

} // namespace game
