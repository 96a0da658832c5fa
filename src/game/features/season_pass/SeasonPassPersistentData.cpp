/*
 * Describes the fields of the season pass save records, with one entry for each type. A member
 * belongs to its type's description only if it is named here, so additions to the header need
 * both.
 */
#include "game/features/season_pass/SeasonPassPersistentData.h"

namespace game {

DESCRIBE(SeasonPassOfferPersistentData) {
    FIELDS(start, end, cooldown);
}

DESCRIBE(SeasonPassPersistentData) {
    FIELDS(id, seasonPassPoints, seasonPassEventShows, hasSeasonPassPointsMultiplierActive, finalRewardClaimed,
           startTimestamp, endTimestamp, offers);
}

DESCRIBE(SeasonPassLocalTemporaryEventPersistentData) {
    FIELDS(currentIndex, startTimestamp, endTimestamp, cooldownTimestamp);
}

DESCRIBE(SeasonPassPaidAhead) {
    FIELDS(hasMultiplier);
}

DESCRIBE(SeasonPassSystemPersistentData) {
    FIELDS(seasonPasses, localSystem, paidAhead);
}

} // namespace game
