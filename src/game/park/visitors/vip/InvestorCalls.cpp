/*
 * Describes the gem count that the investor calls bring back.
 */
#include "game/park/visitors/vip/InvestorCalls.h"

namespace game {

DESCRIBE(CallDroneKill) {
    FIELDS(prizeGems);
}

} // namespace game
