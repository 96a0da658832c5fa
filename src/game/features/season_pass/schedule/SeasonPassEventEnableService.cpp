/*
 * Decides whether a season may start, with the local conditions first and the server last, and
 * reports through one of two callbacks. The pass id and the start time together name a season,
 * which tells one that has already been started from a new one. A single flag and a single retry
 * time serve every pass that asks this service, so one pass's pending or failed call also holds
 * back the others.
 */
#include "game/features/season_pass/schedule/SeasonPassEventEnableService.h"

#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/ServerTimeController.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/SeasonPassCalls.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(SeasonPassEventEnableService) {
    INJECT(_callFactory, _userModel, _serverTime, _marketSystem, _seasonPassSystem);
}

void SeasonPassEventEnableService::CheckSeasonPassEventStartConditions(ISeasonPassEventController& seasonPassEvent,
                                                                       const Action<int>& onConditionMet,
                                                                       const Action<>& onNotConditionMet,
                                                                       int startTimestamp) {
    const Ref<SeasonPassEventModel> pass = seasonPassEvent.Model();
    const bool mustWait = _tryingToStart || _serverTime->GetServerTimestamp() < _nextTryTimestamp;
    if (mustWait || _seasonPassSystem->IsAnySeasonPassEventActive() || !HasComeFarEnough(*pass->StaticModel())) {
        onNotConditionMet();
        return;
    }
    const std::string seasonId = fmt::format("{}_{}", pass->Id(), startTimestamp);
    // Pass "summer" starting at 5000 makes season "summer_5000". If the pass already carries that
    // id, the season has been started before and the server is not asked again.
    if (pass->DynamicModel()->id == seasonId) {
        onConditionMet(startTimestamp);
        return;
    }
    StartOnServer(pass, seasonId, {this, [onConditionMet, startTimestamp] { onConditionMet(startTimestamp); }},
                  onNotConditionMet);
}

bool SeasonPassEventEnableService::HasComeFarEnough(const GalvoraSeasonPassEventStaticModel& pass) const {
    // The first session may be exactly the required time ago. The island is passed on less one, so
    // a minimum of 3 asks the market for 2.
    return _serverTime->GetServerTimestamp() - _userModel->first_session >= pass.secondsSinceFirstSession &&
           _marketSystem->HasComeAsFarAs(MAIN_ISLAND_ID, pass.minimumIslandReached - 1);
}

void SeasonPassEventEnableService::StartOnServer(const Ref<SeasonPassEventModel>& pass, const std::string& seasonId,
                                                 const Action<>& onStarted, const Action<>& onRefused) {
    const auto succeed = [this, pass, onStarted] {
        Debug::Log("Started season pass:\n" + pass->DynamicModel()->ToString());
        // Cleared before the callback, so that a new check made from there is not refused on
        // account of this call.
        _tryingToStart = false;
        onStarted();
    };
    const auto fail = [this, onRefused] {
        _tryingToStart = false;
        // After a failure at 1000 checks are refused up to 1029, and the server may be asked again
        // from 1030.
        _nextTryTimestamp = _serverTime->GetServerTimestamp() + RetrySeconds;
        onRefused();
    };
    const Ref<CallStartSeasonPassEvent> call = _callFactory->Create<CallStartSeasonPassEvent>();
    call->SetId(seasonId);
    call->SetStaticId(pass->Id());
    // Set before the call goes out. If the answer came at once, setting it afterwards would leave
    // it on and block all later starts.
    _tryingToStart = true;
    call->Call({this, succeed}, {this, fail});
}

} // namespace game
