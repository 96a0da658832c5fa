/*
 * The pass belongs to the event, so with no event running the answer is false and the event
 * controller is not asked.
 */
#include "game/features/rotating_events/quests/RotatingEventQuestsPremiumPassService.h"

#include "game/features/rotating_events/RotatingEventsService.h"

namespace game {

DESCRIBE(RotatingEventQuestsPremiumPassService) {
    INJECT(_rotatingEvents);
}

bool RotatingEventQuestsPremiumPassService::HasPremiumPass() const {
    return _rotatingEvents->hasEvent() && _rotatingEvents->eventController()->HasPremiumPass();
}

} // namespace game
