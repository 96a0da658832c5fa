/*
 * Answers with the id of the market's current island, read anew on each call, so nothing is cached
 * here.
 */
#include "game/features/world_map/globe/WorldGlobeDefaultIslandService.h"

#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"

namespace game {

DESCRIBE(WorldGlobeDefaultIslandService) {
    INJECT(_marketSystem);
}

std::string WorldGlobeDefaultIslandService::GetDefaultIsland() const {
    return _marketSystem->CurrentIslandModel()->id;
}

} // namespace game
