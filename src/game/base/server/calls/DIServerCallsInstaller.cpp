#include "game/base/server/calls/DIServerCallsInstaller.h"

#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/CallGiveItemOnce.h"
#include "game/base/server/calls/InvestorCalls.h"
#include "game/base/server/calls/QuestCalls.h"
#include "game/base/server/calls/UserCalls.h"

namespace game {

REGISTER(DIServerCallsInstaller);

void DIServerCallsInstaller::InstallBindings(Container& container) {
    BindCalls<CallVIPGemsClaim, CallCalculateVIPGems, CallRefreshSession, CallQuestsPurge, CallGiveItemOnce>(container);
}

} // namespace game
