/*
 * Shows a badge while the roulette has a spin available and puts the number of remaining wheels on
 * it.
 */
#include "game/features/roulette/ui/NewRouletteSpinsAlertCondition.h"

#include "game/features/roulette/IRouletteSystem.h"

namespace game {

DESCRIBE(NewRouletteSpinsAlertCondition) {
    INJECT(_rouletteSystem);
}

bool NewRouletteSpinsAlertCondition::ShouldBadgeBeVisible() {
    return _rouletteSystem->IsAvailable();
}

// With 5 wheels and index 2 the badge says 3.
int NewRouletteSpinsAlertCondition::GetAlertAmount() {
    return _rouletteSystem->TotalTierIndex() - _rouletteSystem->CurrentTierIndex();
}

} // namespace game
