/*
 * Answers the welcome menu by asking the market system and the evolution service anew on each
 * call. It caches nothing, so the getters follow the current island and evolution, and two calls
 * can differ if either changes in between.
 */
#include "game/features/prestige/ui/PrestigeWelcomeMenuUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/evolution/ui/EvolutionUIService.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"

namespace game {

DESCRIBE(PrestigeWelcomeMenuUIModel) {
    INJECT(_marketSystem, _evolutionUIService);
}

std::string PrestigeWelcomeMenuUIModel::EvolutionName() const {
    return _evolutionUIService->GetEvolutionName(Evolution());
}

double PrestigeWelcomeMenuUIModel::MultiplierAmount() const {
    // This is the evolution's multiplier alone; PrestigeMenu also multiplies in the prestige on an
    // event island.
    return _marketSystem->GetEvolutionMultiplier(Evolution());
}

Ref<Sprite> PrestigeWelcomeMenuUIModel::EvolutionIcon() const {
    return _evolutionUIService->GetEvolutionIcon(Evolution());
}

Ref<Sprite> PrestigeWelcomeMenuUIModel::IslandIcon() const {
    return _evolutionUIService->GetIslandIcon(_marketSystem->CurrentIslandModel()->id);
}

Ref<Sprite> PrestigeWelcomeMenuUIModel::DioramaIcon() const {
    return _evolutionUIService->GetEvolutionDioramaIcon(Evolution());
}

std::string PrestigeWelcomeMenuUIModel::ParkName() const {
    // The name is looked up by the island's index, while its icon and the new ride go by the
    // island model's id. The two are not interchangeable.
    return _evolutionUIService->GetIslandName(_evolutionUIService->CurrentIslandIndex());
}

bool PrestigeWelcomeMenuUIModel::HasNewRide() const {
    // One new generator in this evolution is enough to count as a new ride.
    return !_marketSystem->GetNewGenerators(Evolution()).IsEmpty();
}

std::string PrestigeWelcomeMenuUIModel::NewRideName() const {
    return _evolutionUIService->GetNewRideNameForEvolution(_marketSystem->CurrentIslandModel()->id, Evolution());
}

ePrestigeWelcomeMenuState PrestigeWelcomeMenuUIModel::State() const {
    // The world map test alone decides the state, and with it the layout and the money's starting
    // node.
    return TestABUtils::WorldMap() ? ePrestigeWelcomeMenuState::NO_EARNINGS : ePrestigeWelcomeMenuState::DEFAULT;
}

int PrestigeWelcomeMenuUIModel::Evolution() const {
    return _evolutionUIService->CurrentEvolutionIndex();
}

} // namespace game
