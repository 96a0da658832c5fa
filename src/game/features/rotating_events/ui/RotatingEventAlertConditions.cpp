/*
 * Counts the prizes and the quests of the rotating event that wait to be claimed, afresh at each
 * call.
 */
#include "game/features/rotating_events/ui/RotatingEventAlertConditions.h"

#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"

namespace game {

DESCRIBE(RotatingEventPrizesAlertCondition) {
    INJECT(_rotatingEventsService);
}

int RotatingEventPrizesAlertCondition::GetAlertAmount() {
    const Ref<RotatingEventBaseController> event = _rotatingEventsService->eventController();
    // The tiers are added up, so 2 free and 1 premium give 3. Rewards is reached through the
    // event, hence the test for one first.
    return event ? event->Rewards->UnclaimedRewardsForTier("Free") + event->Rewards->UnclaimedRewardsForTier("Premium")
                 : 0;
}

DESCRIBE(RotatingEventQuestsAlertCondition) {
    INJECT(_questsSystem);
}

int RotatingEventQuestsAlertCondition::GetAlertAmount() {
    return _questsSystem->Quests().CountIf([](const auto& quest) { return quest->CanBeClaimed(); });
}

} // namespace game
