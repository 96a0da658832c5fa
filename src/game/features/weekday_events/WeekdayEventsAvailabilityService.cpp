/*
 * Decides whether weekday events are open to the player, by comparing progress in the park with an
 * island and an evolution read from game variables.
 */
#include "game/features/weekday_events/WeekdayEventsAvailabilityService.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"

namespace game {

DESCRIBE(WeekdayEventsAvailabilityService) {
    INJECT(_marketSystem, _dynamicModel);
}

bool WeekdayEventsAvailabilityService::IsSystemAvailable() const {
    const auto evolution = _dynamicModel->GetVariableLong("arcade_center_evolution", DefaultEvolution);
    // The current island is tested first, so without one the progress is not asked for.
    return _marketSystem->CurrentIslandModel() &&
           _marketSystem->HasComeAsFarAs(_dynamicModel->GetVariableString("arcade_center_island", "main"),
                                         static_cast<int>(evolution));
}

} // namespace game
