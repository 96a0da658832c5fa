/*
 * Maps the gem prize in a drone reply onto the call's field.
 */
#include "game/base/server/calls/InvestorCalls.h"

namespace game {

DESCRIBE(CallDroneKill) {
    FIELDS(prizeGems);
}

} // namespace game
