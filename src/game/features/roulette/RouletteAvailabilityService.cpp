/*
 * Judges from the numbers passed in whether a tier is left and whether the day has changed, and
 * keeps no state.
 */
#include "game/features/roulette/RouletteAvailabilityService.h"

#include "engine/core/calendar/DateTime.h"
#include "game/base/data/variables/TestABUtils.h"

namespace game {

bool RouletteAvailabilityService::HasAvailableTier(int currentTierIndex, int totalTiers) const {
    return currentTierIndex < totalTiers && totalTiers > 0 && TestABUtils::Roulette();
}

// Compares dates, not elapsed time: 23:59 and 00:01 two minutes later differ, 00:01 and 23:59 of
// one day do not.
bool RouletteAvailabilityService::HasDayChanged(int lastResetTimestamp, int currentTimestamp) const {
    return lastResetTimestamp > 0 &&
           DateTime::FromUnixSeconds(lastResetTimestamp).Date() < DateTime::FromUnixSeconds(currentTimestamp).Date();
}

} // namespace game
