/*
 * Works out the state of one evolution from its index, the evolution its island has reached and
 * what the market allows at the moment. The checks in State run in order and the first match wins,
 * so moving one changes the results.
 */
#include "game/features/world_map/globe/WorldGlobeEvolutionModel.h"

#include "game/features/world_map/IWorldGlobeSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"

namespace game {

DESCRIBE(WorldGlobeEvolutionModel) {
    INJECT(_marketSystem, _galvoraGameStaticModelProvider);
}

eWorldGlobeEvolutionState WorldGlobeEvolutionModel::State() const {
    using enum eWorldGlobeEvolutionState;
    if (!_marketSystem->HasReachedIsland(_islandId)) {
        return LOCKED;
    }
    const IslandModel& island = *_marketSystem->GetIslandModel(_islandId);
    const bool isFrontier = _marketSystem->GetLastNonEventIslandUnlockedId() == _islandId;
    const bool isLast = _evolutionIndex >= island.MaxEvolutionLevel();
    // On the last island without an event nothing follows the last evolution, so that one is kept
    // from being CURRENT and can get as far as MAXED or IN_PROGRESS.
    const bool endsTheGame = isLast && _galvoraGameStaticModelProvider->GetLastNoEventIsland() == _islandId;

    // With the island at evolution 3, index 5 is locked here, while 4 goes on to the checks below.
    if (_evolutionIndex > island.evolution + 1) {
        return LOCKED;
    }
    if (_evolutionIndex == island.evolution && isFrontier && !endsTheGame) {
        return CURRENT;
    }
    if (_evolutionIndex < island.evolution && !isLast) {
        return COMPLETED;
    }
    // Once the island's last evolution is reached, the way on is a change of park and no longer an
    // evolution of the market.
    if (isFrontier &&
        (island.LastEvolutionReached() ? _marketSystem->CanChangePark() : _marketSystem->CanEvolveMarket())) {
        return NEXT_EVOLUTION_READY;
    }
    if (isFrontier && _evolutionIndex == island.evolution + 1) {
        return NEXT_EVOLUTION;
    }
    if (isLast) {
        return island.IsMaxed() ? MAXED : IN_PROGRESS;
    }
    return LOCKED;
}

double WorldGlobeEvolutionModel::GetMultiplier() const {
    return _marketSystem->GetEvolutionMultiplier(_islandId, _evolutionIndex);
}

} // namespace game
