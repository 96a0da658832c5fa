/*
 * Announces the prizes of an opened chest before the base class finishes.
 */
#include "game/server/calls/ChestCalls.h"

namespace game::server {

void CallChestOpening::OnTerminatedOk() {
    AnnouncePrizes();
    CallChestsBase::OnTerminatedOk();
}

} // namespace game::server
