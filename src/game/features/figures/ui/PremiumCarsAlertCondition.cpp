/*
 * Shows the badge while the UI service reports new levels to check among researches of the premium
 * car type.
 */
#include "game/features/figures/ui/PremiumCarsAlertCondition.h"

#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/ui/IEpicResearchesUIService.h"

namespace game {

DESCRIBE(PremiumCarsAlertCondition) {
    INJECT(_epicResearchesUIService);
}

bool PremiumCarsAlertCondition::ShouldBadgeBeVisible() {
    return _epicResearchesUIService->AnyNewLevelsToCheck(eResearchType::PREMIUM_CAR);
}

} // namespace game
