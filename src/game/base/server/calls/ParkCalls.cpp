/*
 * Maps the drone reply's gem prize, announces a video campaign's prizes before the base completes
 * the call, and encodes the one-time gift's amounts as JSON text. The installer binds five calls,
 * among them ones declared in the quest and user headers.
 */
#include "game/base/server/calls/ParkCalls.h"

#include "engine/core/JsonMapper.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/QuestCalls.h"
#include "game/base/server/calls/UserCalls.h"

namespace game {

DESCRIBE(CallDroneKill) {
    FIELDS(prizeGems);
}

void CallClaimVideoGacha::OnTerminatedOk() {
    AnnouncePrizes();
    CallWithPrizes::OnTerminatedOk();
}

void CallGiveItemOnce::SetData(const Map<std::string, int>& amountsByItem) {
    AddParameter("data", ToJson(amountsByItem).ToString());
}

void CallGiveItemOnce::OnInject() {
    CallBase::OnInject();
    SetData({});
}

REGISTER(DIServerCallsInstaller);

void DIServerCallsInstaller::InstallBindings(Container& container) {
    BindCalls<CallVIPGemsClaim, CallCalculateVIPGems, CallRefreshSession, CallQuestsPurge, CallGiveItemOnce>(container);
}

} // namespace game
