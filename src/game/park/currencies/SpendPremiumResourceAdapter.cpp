/*
 * Charges gems with a server call and, once that succeeds, records the spending for analytics and
 * for the progress goals. PaymentOf wraps the same charge as an action that answers true or false,
 * so a payment can be prepared first and made later.
 */
#include "game/park/currencies/SpendPremiumResourceAdapter.h"

#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/ResourceCalls.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"

namespace game {

DESCRIBE(SpendPremiumResourceAdapter) {
    INJECT(_callFactory, _gemsProgress, _progressGoalsExtraData);
}

void SpendPremiumResourceAdapter::SpendGems(int amount, const CallAction& onSuccess, const CallAction& onFailure,
                                            const std::string& source, const List<std::string>& context) {
    const auto spent = [this, amount, onSuccess, source, context](CallBase& call) {
        _gemsProgress->AddGemsSinkEvent(amount, context);
        // The caller's handler runs after the sink event but before the goals are told of this
        // spending.
        onSuccess(call);
        _progressGoalsExtraData->AddSpentPremium(source, amount);
    };
    const auto call = _callFactory->Create<CallUsePremium>();
    call->SetAmount(amount);
    // A failure goes straight to the caller, and nothing is booked.
    call->Call({this, spent}, onFailure);
}

Action<const Action<bool>&> SpendPremiumResourceAdapter::PaymentOf(int amount, const std::string& source,
                                                                   const List<std::string>& context) {
    // The arguments are captured by value, because the action runs after PaymentOf has returned.
    const auto pay = [=, this](const Action<bool>& answer) {
        SpendGems(amount, Unowned([answer] { answer(true); }), Unowned([answer] { answer(false); }), source, context);
    };
    return {this, pay};
}

} // namespace game
