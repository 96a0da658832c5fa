/*
 * Handles the park's calls: it announces video prizes, turns given items into a parameter and
 * binds a mixed set of calls, some of them from the quest, season pass and user headers.
 */
#include "game/server/calls/ParkCalls.h"

#include "game/server/CallFactory.h"
#include "game/server/calls/QuestCalls.h"
#include "game/server/calls/SeasonPassCalls.h"
#include "game/server/calls/UserCalls.h"

namespace game::server {

DESCRIBE(CallDroneKill) {
    FIELDS(prizeGems);
}

void CallClaimVideoGacha::OnTerminatedOk() {
    AnnouncePrizes();
    CallWithPrizes::OnTerminatedOk();
}

// The amounts travel as JSON text in one parameter, so two hats become an object with hat set to
// 2.
void CallGiveItemOnce::SetData(const Map<std::string, int>& amountsByItem) {
    AddParameter("data", ToJson(amountsByItem).ToString());
}

void CallGiveItemOnce::OnInject() {
    CallBase::OnInject();
    // Gives the call an empty data object from the start, so the parameter exists even if SetData
    // is not called again.
    SetData({});
}

REGISTER(DIServerCallsInstaller);

void DIServerCallsInstaller::InstallBindings(Container& container) {
    BindCalls<CallVIPGemsClaim, CallCalculateVIPGems, CallRefreshSession, CallQuestsPurge, CallStartSeasonPassEvent,
              CallClaimSeasonPassReward, CallClaimAllSeasonPassRewards, CallGiveItemOnce>(container);
}

} // namespace game::server
