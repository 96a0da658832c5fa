/*
 * Reads the event from the dynamic model at each call and keeps no copy, so a replaced event is
 * seen at once.
 */
#include "game/features/rotating_events/RotatingEventsDynamicModelService.h"

#include "game/features/rotating_events/RotatingEventDynamicModel.h"
#include "game/park/tables/MarketGameDynamicModel.h"

namespace game {

DESCRIBE(RotatingEventsDynamicModelService) {
    INJECT(_dynamicModel);
}

Ref<RotatingEventDynamicModel> RotatingEventsDynamicModelService::Find() const {
    return _dynamicModel->rotatingEvent;
}

} // namespace game
