/*
 * Registers the fields of an event's table row with its type description.
 */
#include "game/features/weekday_events/WeekdayEventGameStaticModel.h"

namespace game {

DESCRIBE(WeekdayEventGameStaticModel) {
    FIELDS(id, type, minigame, premium_pass_inapp, rewards);
}

} // namespace game
