/*
 * Publishes an opened chest's prizes before the base class completes the call.
 */
#include "game/base/server/calls/ChestCalls.h"

namespace game {

void CallChestOpening::OnTerminatedOk() {
    AnnouncePrizes();
    CallChestsBase::OnTerminatedOk();
}

} // namespace game
