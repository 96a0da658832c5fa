/*
 * Announces a spin's prizes before the base class completes the call.
 */
#include "game/base/server/calls/CallSpinLaunch.h"

namespace game {

void CallSpinLaunch::OnTerminatedOk() {
    AnnouncePrizes();
    CallWithPrizes::OnTerminatedOk();
}

} // namespace game
