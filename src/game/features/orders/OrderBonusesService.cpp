/*
 * Tells how fast orders are worked, from the park's global bonus, and for how long the speed
 * booster still runs.
 */
#include "game/features/orders/OrderBonusesService.h"

#include "game/features/orders/IOrderBoosterSystem.h"
#include "game/park/bonuses/BonusesConstants.h"
#include "game/park/bonuses/IBonusesSystem.h"

namespace game {

DESCRIBE(OrderBonusesService) {
    INJECT(_bonusesSystem, _boosterSystem);
}

float OrderBonusesService::GetSpeedBonus() const {
    // A bonus below 1 would slow the work, so 0.5 counts as 1.
    return std::max(_bonusesSystem->GetGlobalBonus(BonusesConstants::ORDER_SPEED_BONUS), 1.0f);
}

float OrderBonusesService::GetSpeedBonusTimeLeft() const {
    const auto booster = _boosterSystem->FindOrderBoosterController(OrderBoosterConstants::SPEED_BOOSTER_ID);
    // No running booster gives 0 seconds.
    return booster ? booster->Model()->TimeLeft() : 0;
}

} // namespace game
