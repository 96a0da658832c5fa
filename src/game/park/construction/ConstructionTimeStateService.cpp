/*
 * Writes construction progress into the ride models found through the market system, and forwards
 * level-ups and saves. Each write looks the model up by zone again and does nothing when there is
 * none. None of these writes saves by itself, so a caller finishes its sequence with SaveGame.
 */
#include "game/park/construction/ConstructionTimeStateService.h"

#include "game/boot/saves/SaveSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(ConstructionTimeStateService) {
    INJECT(_marketSystem, _saveSystem);
}

// Keeps the list sorted and free of duplicates: adding 5 to 3, 8 gives 3, 5, 8, and adding 5 again
// changes nothing.
void MarkMilestoneResearched(GeneratorModelBase& ride, int level) {
    if (!ride.IsConstructionMilestoneResearched(level)) {
        ride.constructionMilestonesResearched.Add(level);
        ride.constructionMilestonesResearched.Sort();
    }
}

void ConstructionTimeStateService::SetFirstBuildConstructionEndTimestamp(const std::string& zone, int endTimestamp) {
    if (const Ref<GeneratorModelBase> ride = _marketSystem->GetGeneratorModel(zone)) {
        // A negative time is stored as 0, the value that stands for no first build pending.
        ride->firstBuildConstructionEndTimestamp = std::max(endTimestamp, 0);
    }
}

void ConstructionTimeStateService::MarkFirstBuildResearchCompleted(const std::string& zone) {
    if (const Ref<GeneratorModelBase> ride = _marketSystem->GetGeneratorModel(zone)) {
        ride->firstBuildResearchCompleted = true;
    }
}

void ConstructionTimeStateService::StartConstructionMilestone(const std::string& zone, int milestoneLevel,
                                                              int endTimestamp) {
    if (const Ref<GeneratorModelBase> ride = _marketSystem->GetGeneratorModel(zone)) {
        ride->constructionMilestoneInProgressLevel = milestoneLevel;
        ride->constructionMilestoneEndTimestamp = std::max(endTimestamp, 0);
    }
}

void ConstructionTimeStateService::CompleteConstructionMilestone(const std::string& zone, int milestoneLevel) {
    if (const Ref<GeneratorModelBase> ride = _marketSystem->GetGeneratorModel(zone)) {
        MarkMilestoneResearched(*ride, milestoneLevel);
        // Level and end time are cleared together, since a milestone counts as pending only while
        // both are set.
        ride->constructionMilestoneInProgressLevel = GeneratorModelBase::NoLevel;
        ride->constructionMilestoneEndTimestamp = 0;
    }
}

// Passes a set price of 0, so the ride's own price is not used. False means there is no model or
// the market refused the level-up.
bool ConstructionTimeStateService::TryToLevelUpGeneratorWithoutCost(const std::string& zone) {
    return _marketSystem->GetGeneratorModel(zone) &&
           _marketSystem->TryToLevelUpGenerator(zone, /*shouldUpdateVisuals=*/true, /*setPrice=*/true, 0);
}

void ConstructionTimeStateService::SaveGame() {
    _saveSystem->Save();
}

} // namespace game
