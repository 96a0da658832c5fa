/*
 * Answers the build office's badges straight from the game's systems, one with yes or no and the
 * other with a number, without storing either.
 */
#include "game/ui/hud/badges/BuildOfficeAlertConditions.h"

#include "game/modules/progression/token_slots/ITokenGeneratorSlotSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/facilities/generators/IGeneratorsUIService.h"

namespace game::ui {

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
    // Each assignment takes a ride and a slot, so the scarcer one decides: 3 free slots and 5
    // rides give 3.
    return std::min(_slotSystem->GetFreeSlotsAmount(), _generatorsUIService->GetAssignableLegendaryRidesAmount());
}

} // namespace game::ui
