/*
 * Feeds one weekday event's goals and points to a progress bar, looking the event up once on
 * injection and reading its progress at each call.
 */
#include "game/features/managers_event/ui/WeekdayEventMilestonesProgressBarUIModel.h"

#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/features/weekday_events/WeekdayEventModel.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"

namespace game {

DESCRIBE(WeekdayEventMilestonesProgressBarUIModel) {
    INJECT(_weekdayEventsSystem);
}

WeekdayEventMilestonesProgressBarUIModel::WeekdayEventMilestonesProgressBarUIModel(std::string eventId)
    : _eventId(std::move(eventId)) {}

void WeekdayEventMilestonesProgressBarUIModel::OnInject() {
    _event = _weekdayEventsSystem->Find(_eventId);
}

List<Ref<IMilestoneUIModel>> WeekdayEventMilestonesProgressBarUIModel::Milestones() const {
    if (!_event) {
        return {};
    }
    return _event->Model()->StaticModel()->Goals().Select([this](int goal) {
        // Whether a goal is reached is fixed here, and the goal itself counts: 100 points give
        // true for a goal of 100 and false for 200. Points gained later show only in a newly
        // requested list.
        return Ref<IMilestoneUIModel>(New<WeekdayEventMilestoneUIModel>(goal, CurrentPoints() >= goal));
    });
}

double WeekdayEventMilestonesProgressBarUIModel::CurrentPoints() const {
    return _event ? _event->Model()->Progress() : 0;
}

} // namespace game
