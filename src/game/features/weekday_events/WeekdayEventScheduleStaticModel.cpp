/*
 * Passes a schedule's table row on through the read-only schedule interface. Nothing is parsed or
 * checked here, so the start, time and repeat texts reach the caller just as the row holds them.
 */
#include "game/features/weekday_events/WeekdayEventScheduleStaticModel.h"

#include "game/features/weekday_events/WeekdayEventScheduleGameStaticModel.h"

namespace game {

// Takes a share in the record and reads it at each call, so it must not be null.
WeekdayEventScheduleStaticModel::WeekdayEventScheduleStaticModel(Ref<WeekdayEventScheduleGameStaticModel> record)
    : _record(std::move(record)) {}

std::string WeekdayEventScheduleStaticModel::Id() const {
    return _record->id;
}

std::string WeekdayEventScheduleStaticModel::Start() const {
    return _record->start;
}

std::string WeekdayEventScheduleStaticModel::StartTime() const {
    return _record->start_time;
}

std::string WeekdayEventScheduleStaticModel::Repeat() const {
    return _record->repeat;
}

int WeekdayEventScheduleStaticModel::CountdownHours() const {
    return _record->countdown_hours;
}

int WeekdayEventScheduleStaticModel::DurationHours() const {
    return _record->duration_hours;
}

int WeekdayEventScheduleStaticModel::Offset() const {
    return _record->offset;
}

const List<std::string>& WeekdayEventScheduleStaticModel::Events() const {
    return _record->events;
}

} // namespace game
