/*
 * Sends the purchase of an article to the server and passes the outcome to the buyer. Both entry
 * points lead into Start, and both outcomes of the call lead into Finish. The last result is also
 * the lock: while it is IN_PROCESS, Start turns a new purchase away.
 */
#include "game/features/store/InGameSystem.h"

#include "game/base/server/CallFactory.h"
#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"

namespace game {

DESCRIBE(InGameSystem) {
    INJECT(_callFactory, _analyticsProvider);
}

void InGameSystem::Purchase(Ref<InGameStaticModel> inGame, const std::string& context,
                            OnPurchase purchaseFinishedAction) {
    Start(std::move(inGame), context, {.purchaseFinishedAction = std::move(purchaseFinishedAction)});
}

void InGameSystem::PurchaseWithReply(Ref<InGameStaticModel> inGame, const std::string& context,
                                     OnInGamePurchaseEnds onPurchaseEnds) {
    Start(std::move(inGame), context, {.onPurchaseEnds = std::move(onPurchaseEnds)});
}

void InGameSystem::Start(Ref<InGameStaticModel> inGame, const std::string& context, const Buyer& buyer) {
    if (_lastPurchaseResult == PURCHASE_RESULT::IN_PROCESS) {
        return;
    }
    const Ref<CallInGame> call = _callFactory->Create<CallInGame>();
    call->SetInGame(inGame->id);
    call->SetPurchaseContext(context);

    // Moved only after its id was read above. SendAnalytics needs both fields once the call has
    // succeeded.
    _inGame = std::move(inGame);
    _context = context;
    // Set before sending, or an outcome that came at once would be overwritten.
    _lastPurchaseResult = PURCHASE_RESULT::IN_PROCESS;

    // The call's callbacks hold this, and a strong reference would make the call keep itself
    // alive.
    const Weak<CallInGame> sent = call;
    call->Call({this, [this, sent, buyer] { Finish(PURCHASE_RESULT::SUCCESS, sent, buyer); }},
               {this, [this, sent, buyer] { Finish(PURCHASE_RESULT::ERROR, sent, buyer); }});
}

void InGameSystem::Finish(PURCHASE_RESULT result, const Ref<CallInGame>& call, const Buyer& buyer) {
    _lastPurchaseResult = result;
    if (result == PURCHASE_RESULT::SUCCESS) {
        // Comes before the callbacks, since one of them may start another purchase, which replaces
        // `_inGame` and `_context`.
        SendAnalytics();
    }
    // Each entry point fills one of the two, so an empty action must be callable.
    buyer.purchaseFinishedAction(result);
    buyer.onPurchaseEnds(call);
}

void InGameSystem::SendAnalytics() const {
    using Operation = ResourceEvent::EType;
    const InGameStaticModel& article = *_inGame;
    _analyticsProvider->SendEvent(DesignEvent(article.id, {}, {_context, "InGame"}));
    _analyticsProvider->SendEvent(
        ResourceEvent(Operation::Substraction, _context, article.id, article.amount, article.resource));
    // With amount 50 and amount_result 0, only the subtraction of 50 is reported; with
    // amount_result 200, an addition of 200 follows.
    if (article.amount_result != 0) {
        _analyticsProvider->SendEvent(
            ResourceEvent(Operation::Addition, _context, article.id, article.amount_result, article.result_resource));
    }
}

} // namespace game
