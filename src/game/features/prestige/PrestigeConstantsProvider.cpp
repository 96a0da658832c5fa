/*
 * Looks the tuning up by name at each call and keeps nothing.
 */
#include "game/features/prestige/PrestigeConstantsProvider.h"

#include "game/park/globals/IGlobalsSystem.h"

namespace game {

DESCRIBE(PrestigeConstantsProvider) {
    INJECT(_globals);
}

float PrestigeConstantsProvider::PrestigePointsMultiplier() const {
    return _globals->GetFloat("PRESTIGE_POINTS_MULTIPLIER");
}

// Must not be zero. With a divisor of 1000 and an exponent of 0.5, money of 4000 gives 2 points.
float PrestigeConstantsProvider::MoneyPerPrestigePointDivisor() const {
    return _globals->GetFloat("MONEY_PER_PRESTIGE_POINT_DIVISOR");
}

float PrestigeConstantsProvider::MoneyPerPrestigePointExponent() const {
    return _globals->GetFloat("MONEY_PER_PRESTIGE_POINT_EXPONENT");
}

} // namespace game
