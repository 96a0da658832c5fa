/*
 * Describes the saved constructions as nested records: the root holds islands, and an island holds
 * generators.
 */
#include "game/modules/progression/construction/ConstructionTimePersistentData.h"

namespace game::modules {

// The first build and the milestones have separate end timestamps.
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

} // namespace game::modules
