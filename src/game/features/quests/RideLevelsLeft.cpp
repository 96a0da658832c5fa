/*
 * Works out from the park's data whether an ordinary attraction ride can still gain a level. The
 * park overload skips event islands and is true as soon as one other island passes the island
 * check.
 */
#include "game/features/quests/RideLevelsLeft.h"

#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/model/MarketModel.h"
#include "game/park/tables/IslandStaticModel.h"

namespace game {

bool HasRideLevelsLeft(const IslandModel& island) {
    const auto hasLevelsLeft = [](const Ref<GeneratorModelBase>& ride) {
        return ride->IsAttractionRide() && !ride->IsGeneratorPremium() && !ride->IsGeneratorToken() &&
               ride->CanLevelUp();
    };
    // No zones is read as not loaded yet and answers true, as Any over an empty map would find no
    // ride.
    const bool isLoading = island.zones.IsEmpty();
    return isLoading || !island.LastEvolutionReached() || island.zones.Values().Any(hasLevelsLeft);
}

bool HasRideLevelsLeft(const MarketModel& park) {
    return park.islands.Values().Any([](const Ref<IslandModel>& island) {
        return !island->staticModel->is_event_island && HasRideLevelsLeft(*island);
    });
}

} // namespace game
