/*
 * Supplies the prestige caption with its numbers. The service creates a model through the
 * container, and the model stores no values: each getter asks the market system again, so an
 * answer follows the market's state at the time of the call.
 */
#include "game/features/world_map/ui/prestige/WorldPrestigeMenuUIService.h"

#include "game/features/evolution/ui/EvolutionUIService.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/UIServices.h"

namespace game {

DESCRIBE(WorldPrestigeMenuUIModel) {
    INJECT(_marketSystem, _evolutionUIService);
}

double WorldPrestigeMenuUIModel::PrevMultiplierAmount() const {
    return _marketSystem->GetPrevMarketMultiplier();
}

double WorldPrestigeMenuUIModel::MultiplierAmount() const {
    return _marketSystem->GetMarketMultiplier();
}

// Looks up the multiplier by the index of the current evolution, so that index must already have
// moved on to the new one.
double WorldPrestigeMenuUIModel::PrestigeMultiplier() const {
    return _marketSystem->GetEvolutionMultiplier(_evolutionUIService->CurrentEvolutionIndex());
}

// An island counts as new while it stands at its first evolution: with a start index of 10,
// evolution 10 gives true and 11 gives false. There must be a current island, since the pointer is
// dereferenced unchecked.
bool WorldPrestigeMenuUIModel::IsIslandNew() const {
    const IslandModel& island = *_marketSystem->CurrentIslandModel();
    return island.evolution == island.staticModel->evolution_start_index;
}

BIND_UI_SERVICE(IWorldPrestigeMenuUIService, WorldPrestigeMenuUIService);

DESCRIBE(WorldPrestigeMenuUIService) {
    INJECT(_container);
}

// A separate model on every call; the caller holds the reference.
Ref<IWorldPrestigeMenuUIModel> WorldPrestigeMenuUIService::GetMenuUIModel() const {
    return _container->Create<WorldPrestigeMenuUIModel>();
}

} // namespace game
