/*
 * Judges by the island of an event whether the player may join it and whether they did, and keeps
 * no answer between calls.
 */
#include "game/features/rotating_events/RotatingEventsEnableService.h"

#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(RotatingEventsEnableService) {
    INJECT(_marketSystem);
}

bool RotatingEventsEnableService::CheckRotationEventRequirements(
    const Ref<RotatingEventBaseController>& controller) const {
    return controller && _marketSystem->IsIslandUnlocked(controller->model->staticModel->islandID);
}

bool RotatingEventsEnableService::HasTakenPart(const RotatingEventBaseController& event) const {
    const std::string& islandId = event.model->staticModel->islandID;
    // The first test has to come first, because the island's model is read without a null check. A
    // visit at the very second of the start counts.
    return _marketSystem->HasReachedIsland(islandId) &&
           _marketSystem->GetIslandModel(islandId)->lastTimeVisited >= event.model->data->startTimestamp;
}

} // namespace game
