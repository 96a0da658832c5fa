/*
 * Registers the fields of a reward's table row with its type description.
 */
#include "game/features/weekday_events/WeekdayEventRewardGameStaticModel.h"

namespace game {

DESCRIBE(WeekdayEventRewardGameStaticModel) {
    FIELDS(id, is_premium, goal, type, reward, amount);
}

} // namespace game
