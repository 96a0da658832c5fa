/*
 * Registers the fields of the user's event record with its type description.
 */
#include "game/features/weekday_events/WeekdayEventGameDynamicModel.h"

namespace game {

DESCRIBE(WeekdayEventGameDynamicModel) {
    FIELDS(id, premiums, claimedRewards, startTimestamp, countdownEndTimestamp, endTimestamp, closed);
}

} // namespace game
