/*
 * Reads an island's state and a range of evolution indexes from the market. Only State uses the id
 * given at construction, so models of different islands return the same numbers from the three
 * index getters.
 */
#include "game/features/world_map/globe/WorldGlobeIslandModel.h"

#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"

namespace game {

DESCRIBE(WorldGlobeIslandModel) {
    INJECT(_marketSystem);
}

eWorldGlobeIslandState WorldGlobeIslandModel::State() const {
    // This check comes before the comparison with the current island, so LOCKED wins over CURRENT.
    if (!_marketSystem->HasReachedIsland(_islandId)) {
        return eWorldGlobeIslandState::LOCKED;
    }
    const IslandModel& current = *_marketSystem->CurrentIslandModel();
    return current.id == _islandId ? eWorldGlobeIslandState::CURRENT : eWorldGlobeIslandState::UNLOCKED;
}

int WorldGlobeIslandModel::CurrentEvolutionIndex() const {
    return _marketSystem->CurrentIslandModel()->evolution;
}

int WorldGlobeIslandModel::MinEvolutionIndex() const {
    return _marketSystem->GetStartEvolutionForIsland(_marketSystem->CurrentIslandModel()->id);
}

int WorldGlobeIslandModel::MaxEvolutionIndex() const {
    return _marketSystem->MaxEvolutionLevel();
}

} // namespace game
