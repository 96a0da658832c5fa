/*
 * Lists the five fields that make up a dated event's record.
 */
#include "game/features/season_pass/calendars/DateEventStaticModel.h"

namespace game {

DESCRIBE(DateEventStaticModel) {
    FIELDS(id, begin_hour, begin_day, begin_month, duration);
}

} // namespace game
