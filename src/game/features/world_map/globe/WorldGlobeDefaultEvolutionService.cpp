/*
 * Picks the evolution that an island opens on as an index, then looks that index up in the static
 * tables. Both getters go through the same private lookup, so the id and the index agree as long
 * as the market does not change between the two calls.
 */
#include "game/features/world_map/globe/WorldGlobeDefaultEvolutionService.h"

#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/MarketEvolutionModel.h"

namespace game {

DESCRIBE(WorldGlobeDefaultEvolutionService) {
    INJECT(_marketSystem, _staticModelProvider);
}

std::string WorldGlobeDefaultEvolutionService::GetDefaultEvolutionId(const std::string& islandId) const {
    return DefaultEvolution(islandId)->id;
}

int WorldGlobeDefaultEvolutionService::GetDefaultEvolutionIndex(const std::string& islandId) const {
    return DefaultEvolution(islandId)->evolutionIndex;
}

Ref<MarketEvolutionModel> WorldGlobeDefaultEvolutionService::DefaultEvolution(const std::string& islandId) const {
    int index = _marketSystem->GetStartEvolutionForIsland(islandId);
    if (_marketSystem->HasReachedIsland(islandId)) {
        const Ref<IslandModel> island = _marketSystem->GetIslandModel(islandId);
        // An island already reached drops its start index. At evolution 3 it gives 4 if it is the
        // current island and 3 if it is not.
        index = island->evolution + (island == _marketSystem->CurrentIslandModel() ? 1 : 0);
    }
    return _staticModelProvider->GetEvolutionModelByLevel(islandId, index);
}

} // namespace game
