/*
 * Turns a purchase for gems into one guarded sequence. `Spend` and `SpendFor` differ only in the
 * payment they build, and both end in `Pay`. That checks the balance, raises `_isPaying` and hands
 * the payment to the waiting service, whose answer or silence comes back through a single
 * `finish`, which lowers the flag again.
 */
#include "game/ui/waiting/GemSpendingService.h"

#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/IPremiumCurrencyController.h"
#include "game/park/currencies/SpendPremiumResourceAdapter.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

BIND_UI_SERVICE(GemSpendingService, GemSpendingService);

DESCRIBE(GemSpendingService) {
    INJECT(_currencies, _popups, _spendAdapter, _waitingService);
}

void GemSpendingService::Spend(int price, const List<std::string>& context, const Action<>& onPaid,
                               const Action<>& onNotPaid) {
    // Price and context are captured by copy because the payment runs from the waiting routine,
    // when the references given to `Spend` may be gone. The wallet's two callbacks are folded into
    // one yes or no.
    const auto payment = [this, price, context](const Action<bool>& answer) {
        Wallet().SpendPremiumCurrency(price, context, Unowned([answer] { answer(true); }),
                                      Unowned([answer] { answer(false); }));
    };
    Pay(price, {this, payment}, onPaid, onNotPaid);
}

void GemSpendingService::SpendFor(const std::string& source, int price, const List<std::string>& context,
                                  const Action<>& onPaid, const Action<>& onNotPaid) {
    Pay(price, _spendAdapter->PaymentOf(price, source, context), onPaid, onNotPaid);
}

void GemSpendingService::Pay(int price, const Payment& payment, const Action<>& onPaid, const Action<>& onNotPaid) {
    // Tested ahead of the balance, so a second tap during a purchase does not open the popup for
    // buying gems either.
    if (_isPaying) {
        return;
    }
    if (!Wallet().CanAffordPremiumPrice(price)) {
        _popups->ShowBuyTokensPopup(price);
        onNotPaid();
        return;
    }

    // The flag falls before the callbacks run, so `onPaid` may start the next purchase; the other
    // way round, that one would be ignored.
    const auto finish = [this, onPaid, onNotPaid](bool isPaid) {
        _isPaying = false;
        if (!isPaid) {
            _popups->ShowErrorPopup();
        }
        (isPaid ? onPaid : onNotPaid)();
    };
    const auto ask = [this, payment, finish](const Waiting& waiting) { payment(waiting.Then<bool>({this, finish})); };
    // Raised before the wait starts. If `finish` ran before `While` returned, raising it
    // afterwards would block later purchases.
    _isPaying = true;
    // Silence ends like a refusal. An answer that arrives later still runs `finish`, so `onPaid`
    // can follow `onNotPaid`.
    _waitingService->While({this, ask}, /*onNoAnswer=*/{this, [finish] { finish(false); }});
}

IPremiumCurrencyController& GemSpendingService::Wallet() const {
    return *_currencies->GetPremiumCurrencyController(CurrencyIds::Gems);
}

} // namespace game
