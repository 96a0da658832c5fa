/*
 * Answers two badges by asking the game's systems anew at each call and stores no result.
 */
#include "game/park/ui/build_office/BuildOfficeAlertConditions.h"

#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/generators/IGeneratorsUIService.h"

namespace game {

DESCRIBE(BuildOfficeStandardAlertCondition) {
    INJECT(_marketSystem);
}

DESCRIBE(BuildOfficeLegendaryAlertCondition) {
    INJECT(_slotSystem, _generatorsUIService);
}

bool BuildOfficeStandardAlertCondition::ShouldBadgeBeVisible() {
    return _marketSystem->CanBuildNewCommonGenerator();
}

int BuildOfficeLegendaryAlertCondition::GetAlertAmount() {
    // The scarcer side decides: 2 free slots and 5 assignable rides give 2, and without a free
    // slot the amount is 0.
    return std::min(_slotSystem->GetFreeSlotsAmount(), _generatorsUIService->GetAssignableLegendaryRidesAmount());
}

} // namespace game
