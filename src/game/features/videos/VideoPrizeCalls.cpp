/*
 * Announces a claimed campaign's prizes before the base call handles the success.
 */
#include "game/features/videos/VideoPrizeCalls.h"

namespace game {

void CallClaimVideoGacha::OnTerminatedOk() {
    AnnouncePrizes();
    CallWithPrizes::OnTerminatedOk();
}

} // namespace game
