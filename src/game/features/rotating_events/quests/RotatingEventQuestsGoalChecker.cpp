/*
 * Forwards the reading and counting of a quest's statistic to the market, under the very name that
 * it is given.
 */
#include "game/features/rotating_events/quests/RotatingEventQuestsGoalChecker.h"

#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(RotatingEventQuestsGoalChecker) {
    INJECT(_marketSystem);
}

double RotatingEventQuestsGoalChecker::GetActualValue(const std::string& parameter) const {
    return _marketSystem->GetStatistic(parameter);
}

void RotatingEventQuestsGoalChecker::IncreaseValue(const std::string& statistic, double amount) {
    _marketSystem->AddToStatistic(statistic, amount);
}

} // namespace game
