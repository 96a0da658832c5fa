/*
 * Announces the prizes of a claim before the base class handles its success.
 */
#include "game/base/server/calls/VideoPrizeCalls.h"

namespace game {

void CallClaimVideoGacha::OnTerminatedOk() {
    AnnouncePrizes();
    CallWithPrizes::OnTerminatedOk();
}

} // namespace game
