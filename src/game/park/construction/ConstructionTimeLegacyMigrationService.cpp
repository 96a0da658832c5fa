/*
 * Runs once over the attraction rides of a loaded market and marks as done the first build and the
 * milestones that each has already passed. The evidence is the ride's own state together with the
 * statistics, both the general ones and those for the island's present evolution. It only adds
 * marks and never takes one away.
 */
#include "game/park/construction/ConstructionTimeLegacyMigrationService.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/features/quests/QuestConstants.h"
#include "game/park/construction/ConstructionTimeStateService.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(ConstructionTimeLegacyMigrationService) {
    INJECT(_marketSystem);
}

void ConstructionTimeLegacyMigrationService::TryRunLegacyBackfill() {
    const Ref<MarketModel> market = _marketSystem->Model();
    // An early call that finds no islands leaves the flag unset, so a later one can still do the
    // work.
    if (_hasRun || !market || market->islands.IsEmpty()) {
        return;
    }
    _hasRun = true;
    for (const auto& [islandId, island] : market->islands) {
        const List<std::string>& evolutions = island->staticModel->evolutions;
        const std::string evolutionId = evolutions.IsEmpty() ? "" : ArrayUtils::SafeGet(evolutions, island->evolution);
        for (const auto& [zone, generator] : island->zones) {
            if (generator->IsAttractionRide()) {
                Backfill(*generator, zone, evolutionId, market->statistics);
            }
        }
    }
}

void ConstructionTimeLegacyMigrationService::Backfill(GeneratorModelBase& ride, const std::string& zone,
                                                      const std::string& evolutionId,
                                                      const Map<std::string, double>& statistics) {
    const double builds = std::max(statistics.GetOr(QuestConstants::GetBuildStatistic(zone)),
                                   statistics.GetOr(QuestConstants::GetBuildInParkStatistic(zone, evolutionId)));
    if (ride.IsBuilt() || builds > 0) {
        ride.firstBuildResearchCompleted = true;
    }
    // With a level of 3 and recorded levels of 25 and 10, the highest is 25; of milestones 10, 25
    // and 50, the first two are marked.
    const int highestLevel =
        std::max({ride.Level(), RoundToInt(statistics.GetOr(QuestConstants::GetReachLevelStatistic(zone))),
                  RoundToInt(statistics.GetOr(QuestConstants::GetReachLevelInParkStatistic(zone, evolutionId)))});
    for (const int milestone : ride.staticModel->construction_milestone_levels) {
        if (milestone >= 0 && milestone <= highestLevel) {
            MarkMilestoneResearched(ride, milestone);
        }
    }
}

} // namespace game
