/*
 * Looks ahead in the weekday event schedules for the one that starts soonest, and derives the time
 * left and the minigame from it. Start and end times come from the events system, and the present
 * from the server's clock. A schedule's type is that of its first event.
 */
#include "game/features/weekday_events/WeekdayEventsComingService.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/server/ServerTimeController.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/WeekdayEventScheduleStaticModel.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"

namespace game {

DESCRIBE(WeekdayEventsComingService) {
    INJECT(_serverTime, _weekdayEventsSystem);
}

Ref<IWeekdayEventScheduleStaticModel>
WeekdayEventsComingService::GetNextWeekdayEventSchedule(const std::string& eventType) {
    const auto startOf = [this](const Ref<IWeekdayEventScheduleStaticModel>& schedule) {
        return _weekdayEventsSystem->GetScheduleStartTimestamp(*schedule);
    };
    // Strictly later: at time 300, a schedule that starts at 300 has begun and is no longer ahead.
    const auto liesAhead = [&](const auto& schedule) { return startOf(schedule) > _serverTime->Time(); };
    if (!_nextSchedule || !liesAhead(_nextSchedule)) {
        auto coming = GetSchedulesByType(eventType).Where(liesAhead);
        // Of starts at 500 and 400, with the time at 300, the one at 400 comes first and is taken.
        coming.SortBy(startOf);
        _nextSchedule = coming.IsEmpty() ? nullptr : coming.First();
    }
    return _nextSchedule;
}

// A start at 500 seen at 380 leaves 120; 0 means that no schedule lies ahead.
int WeekdayEventsComingService::GetTimeLeftNextWeekdayEvent(const std::string& eventType) {
    const auto schedule = GetNextWeekdayEventSchedule(eventType);
    return schedule ? _weekdayEventsSystem->GetScheduleStartTimestamp(*schedule) - _serverTime->Time() : 0;
}

std::string WeekdayEventsComingService::GetNextMinigameId() {
    const auto schedule = GetNextWeekdayEventSchedule(WeekdayEventsConstants::MINIGAMES_EVENT_TYPE);
    // The event is used without a test because GetSchedulesByType has already dropped schedules
    // whose first event is not found.
    return schedule ? FirstEventOf(*schedule)->Minigame() : "";
}

List<Ref<IWeekdayEventScheduleStaticModel>>
WeekdayEventsComingService::GetSchedulesByType(const std::string& eventType) const {
    return _weekdayEventsSystem->ScheduleStaticModels().Where([&](const auto& schedule) {
        const Ref<IWeekdayEventStaticModel> event = FirstEventOf(*schedule);
        return event && event->Type() == eventType;
    });
}

// An unknown schedule gives -1 here and in GetStartTimestamp, unlike the 0 for no time left.
int WeekdayEventsComingService::GetEndTimestamp(const std::string& scheduleId) const {
    const auto schedule = _weekdayEventsSystem->GetWeekdayEventScheduleStaticModel(scheduleId);
    return schedule ? _weekdayEventsSystem->GetScheduleEndTimestamp(*schedule) : -1;
}

int WeekdayEventsComingService::GetStartTimestamp(const std::string& scheduleId) const {
    const auto schedule = _weekdayEventsSystem->GetWeekdayEventScheduleStaticModel(scheduleId);
    return schedule ? _weekdayEventsSystem->GetScheduleStartTimestamp(*schedule) : -1;
}

Ref<IWeekdayEventStaticModel>
WeekdayEventsComingService::FirstEventOf(const IWeekdayEventScheduleStaticModel& schedule) const {
    const std::string eventId = ArrayUtils::SafeGet(schedule.Events(), 0);
    // An empty id gives null without asking the system, and GetSchedulesByType then leaves the
    // schedule out.
    return eventId.empty() ? nullptr : _weekdayEventsSystem->GetWeekdayEventStaticModel(eventId);
}

} // namespace game
