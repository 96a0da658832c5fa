/*
 * Registers the fields of a schedule's table row with its type description.
 */
#include "game/features/weekday_events/WeekdayEventScheduleGameStaticModel.h"

namespace game {

DESCRIBE(WeekdayEventScheduleGameStaticModel) {
    FIELDS(id, start, start_time, repeat, countdown_hours, duration_hours, offset, events);
}

} // namespace game
