/*
 * Decides whether the count behind a quest can still grow. The vault statistic depends on a test
 * switch alone, the shop level statistic on the island's rides, and other statistics pass without
 * a check. The park overload looks for one island outside events that passes.
 */
#include "game/features/quests/WithinReach.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/features/quests/QuestConstants.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/model/MarketModel.h"
#include "game/park/tables/IslandStaticModel.h"

namespace game {

namespace {

bool HasRideLevelsLeft(const IslandModel& island) {
    const auto hasLevelsLeft = [](const Ref<GeneratorModelBase>& ride) {
        return ride->IsAttractionRide() && !ride->IsGeneratorPremium() && !ride->IsGeneratorToken() &&
               ride->CanLevelUp();
    };
    // An island without zones counts as loading, so a level quest is not ruled out before the
    // rides are known.
    const bool isLoading = island.zones.IsEmpty();
    return isLoading || !island.LastEvolutionReached() || island.zones.Values().Any(hasLevelsLeft);
}

} // namespace

bool IsWithinReach(const std::string& statistic, const IslandModel& island) {
    if (statistic == QuestConstants::VAULTS_COLLECTED) {
        return TestABUtils::GeneratorVault();
    }
    return statistic != QuestConstants::LEVEL_UP_ANY_SHOP || HasRideLevelsLeft(island);
}

bool IsWithinReach(const std::string& statistic, const MarketModel& park) {
    // With no island outside events the answer is false, even for a statistic that the island
    // overload lets through unchecked.
    return park.islands.Values().Any([&](const Ref<IslandModel>& island) {
        return !island->staticModel->is_event_island && IsWithinReach(statistic, *island);
    });
}

} // namespace game
