#include "game/features/weekday_events/WeekdayEventsAvailabilityService.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"

namespace game {

DESCRIBE(WeekdayEventsAvailabilityService) {
    INJECT(_marketSystem, _dynamicModel);
}

bool WeekdayEventsAvailabilityService::IsSystemAvailable() const {
    const Ref<IslandModel> island = _marketSystem->CurrentIslandModel();
    if (!island) {
        return false;
    }
    return island->evolution >= _dynamicModel->GetVariableLong("arcade_center_evolution", DefaultEvolution) ||
           island->id != _dynamicModel->GetVariableString("arcade_center_island", "main");
}

} // namespace game
