/*
 * Registers the installer that binds the session refresh and the one-time gift in the scene's
 * container.
 */
#include "game/base/server/calls/DIServerCallsInstaller.h"

#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/CallGiveItemOnce.h"
#include "game/base/server/calls/UserCalls.h"

namespace game {

REGISTER(DIServerCallsInstaller);

void DIServerCallsInstaller::InstallBindings(Container& container) {
    BindCalls<CallRefreshSession, CallGiveItemOnce>(container);
}

} // namespace game
