/*
 * Declares `rewardId` as the described field of the reward-granting call.
 */
#include "game/base/server/calls/ResourceCalls.h"

namespace game {

DESCRIBE(CallUserGiveReward) {
    FIELDS(rewardId);
}

} // namespace game
