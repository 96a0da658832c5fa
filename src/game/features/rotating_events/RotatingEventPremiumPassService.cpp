/*
 * Matches the pass research in the dynamic model against the event that the rotating events
 * service holds at the time of the call.
 */
#include "game/features/rotating_events/RotatingEventPremiumPassService.h"

#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventConstants.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/park/tables/MarketGameDynamicModel.h"

namespace game {

DESCRIBE(RotatingEventPremiumPassService) {
    INJECT(_dynamicModel, _rotatingEvents);
}

bool RotatingEventPremiumPassService::HasPremiumPass() const {
    const auto pass = _dynamicModel->GetPremiumResearch(RotatingEventConstants::PREMIUM_PASS_RESEARCH_ID);
    const Ref<RotatingEventBaseController> event = _rotatingEvents->eventController();
    // Both lookups may be empty and are tested before they are read. Level 0 is no pass, and a
    // pass with eventID "a" stops counting once the current event's id is "b".
    return pass && event && pass->level > 0 && pass->eventID == event->model->data->id;
}

} // namespace game
