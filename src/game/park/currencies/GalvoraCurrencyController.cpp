/*
 * Reads a premium balance from the user's resources and spends it through a server call, whose
 * reply reports to the optional listener before it runs the caller's action. The awaitable form
 * wraps the callback form and turns its two endings into true and false.
 */
#include "game/park/currencies/GalvoraCurrencyController.h"

#include "game/base/data/user/UserModel.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/ResourceCalls.h"

namespace game {

DESCRIBE(GalvoraPremiumCurrencyController) {
    INJECT(_userModel, _callFactory);
    INJECT_OPTIONAL(_eventsListener);
}

int GalvoraPremiumCurrencyController::GetPremiumAmount() const {
    // A user without an entry for this currency counts as having 0.
    const Ref<UserResource> balance = _userModel->Resources().GetOr(CurrencyType());
    return balance ? balance->Value() : 0;
}

void GalvoraPremiumCurrencyController::SpendPremiumCurrency(int amount, const List<std::string>& context,
                                                            const Action<>& onSuccess, const Action<>& onError) {
    const auto spent = [this, amount, context, onSuccess] {
        if (_eventsListener) {
            // The total is read when the reply arrives, not when the call is sent.
            _eventsListener->OnGemsSpent(amount, GetPremiumAmount(), CurrencyType(), context);
        }
        onSuccess();
    };
    const auto failed = [this, onError] {
        if (_eventsListener) {
            _eventsListener->OnGemsSpentError(GetPremiumAmount(), CurrencyType());
        }
        onError();
    };
    const auto call = _callFactory->Create<CallUsePremium>();
    call->SetAmount(amount);
    call->Call({this, spent}, {this, failed});
}

RoutineOf<bool> GalvoraPremiumCurrencyController::SpendPremiumCurrencyAsync(int amount, List<std::string> context) {
    const Promise<bool> isSpent;
    // Exactly these two resolvers end the wait below, so a reply that runs neither would leave the
    // routine suspended.
    SpendPremiumCurrency(amount, context, isSpent.ResolverWith(true), isSpent.ResolverWith(false));
    co_return co_await isSpent.Result();
}

} // namespace game
