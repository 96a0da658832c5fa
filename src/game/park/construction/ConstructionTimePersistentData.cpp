/*
 * Lists the fields that the construction records expose through their type descriptions, from the
 * islands down to the state of a single ride.
 */
#include "game/park/construction/ConstructionTimePersistentData.h"

namespace game {

DESCRIBE(ConstructionTimeGeneratorPersistentData) {
    FIELDS(firstBuildResearchCompleted, firstBuildConstructionEndTimestamp, constructionMilestonesResearched,
           constructionMilestoneInProgressLevel, constructionMilestoneEndTimestamp);
}

DESCRIBE(ConstructionTimeIslandPersistentData) {
    FIELDS(generators);
}

DESCRIBE(ConstructionTimePersistentData) {
    FIELDS(islands);
}

} // namespace game
