#include "game/park/currencies/SpendPremiumResourceAdapter.h"

#include "game/modules/progression/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/modules/shared/game_events/GemsProgressUseCases.h"
#include "game/server/CallFactory.h"
#include "game/server/calls/ResourceCalls.h"

namespace game::park {

DESCRIBE(SpendPremiumResourceAdapter) {
    INJECT(_callFactory, _gemsProgress, _progressGoalsExtraData);
}

void SpendPremiumResourceAdapter::SpendGems(int amount, const CallAction& onSuccess, const CallAction& onFailure,
                                            const std::string& source, const List<std::string>& context) {
    const auto spent = [this, amount, onSuccess, source, context](CallBase& call) {
        _gemsProgress->AddGemsSinkEvent(amount, context);
        onSuccess(call);
        _progressGoalsExtraData->AddSpentPremium(source, amount);
    };
    const auto call = _callFactory->Create<CallUsePremium>();
    call->SetAmount(amount);
    call->Call({this, spent}, onFailure);
}

} // namespace game::park
