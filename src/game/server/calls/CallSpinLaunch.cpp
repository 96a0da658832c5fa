/*
 * Announces the prizes of a successful spin before the base class finishes.
 */
#include "game/server/calls/CallSpinLaunch.h"

namespace game::server {

void CallSpinLaunch::OnTerminatedOk() {
    AnnouncePrizes();
    CallWithPrizes::OnTerminatedOk();
}

} // namespace game::server
