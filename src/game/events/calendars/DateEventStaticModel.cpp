/*
 * Registers a date event's beginning and duration with its type description.
 */
#include "game/events/calendars/DateEventStaticModel.h"

namespace game::events {

DESCRIBE(DateEventStaticModel) {
    FIELDS(id, begin_hour, begin_day, begin_month, duration);
}

} // namespace game::events
