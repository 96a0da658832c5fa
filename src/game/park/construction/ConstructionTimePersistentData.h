#pragma once

#include "game/Game.h"

namespace game {

/// The constructions of one ride in the save. Timestamps are the server's, and 0 when nothing is being built.
struct ConstructionTimeGeneratorPersistentData {
    static void Describe(Type<ConstructionTimeGeneratorPersistentData>& type);

    bool firstBuildResearchCompleted = false;
    int firstBuildConstructionEndTimestamp = 0;
    Array<int> constructionMilestonesResearched;
    int constructionMilestoneInProgressLevel = -1;
    int constructionMilestoneEndTimestamp = 0;
};

/// The constructions of one island in the save, by zone.
class ConstructionTimeIslandPersistentData : public virtual Object {
public:
    static void Describe(Type<ConstructionTimeIslandPersistentData>& type);

    Map<std::string, std::optional<ConstructionTimeGeneratorPersistentData>> generators;
};

/// The constructions in the save.
class ConstructionTimePersistentData : public virtual Object {
public:
    static void Describe(Type<ConstructionTimePersistentData>& type);

    Map<std::string, Ref<ConstructionTimeIslandPersistentData>> islands;
};

} // namespace game
