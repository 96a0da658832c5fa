/*
 * Answers how long a ball must stay in a slot, reading the injected settings at each call.
 */
#include "game/features/minigames/pachinko/slots/RewardsDataService.h"

namespace game {

DESCRIBE(RewardsDataService::Settings) {
    FIELDS(timeInsideNeededForReward);
}

DESCRIBE(RewardsDataService) {
    INJECT(_settings);
}

float RewardsDataService::GetTimeInsideNeededForReward() const {
    return _settings->timeInsideNeededForReward;
}

} // namespace game
