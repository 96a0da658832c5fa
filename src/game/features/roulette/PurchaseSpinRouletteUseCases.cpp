/*
 * Takes the payment for a roulette spin and launches it. Purchase hands each way to pay to its own
 * service, and their outcomes meet in OnPaymentEnded, the one place here that launches a spin. The
 * menu's buttons go off there and come back at once if nothing was launched.
 */
#include "game/features/roulette/PurchaseSpinRouletteUseCases.h"

#include "game/features/roulette/IRouletteSystem.h"
#include "game/features/roulette/ui/RouletteMenu.h"
#include "game/features/videos/IVideoService.h"
#include "game/park/currencies/SpendPremiumResourceAdapter.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/waiting/GemSpendingService.h"

namespace game {

DESCRIBE(PurchaseSpinRouletteUseCases) {
    INJECT(_rouletteSystem, _videoService, _gemSpending, _spendAdapter, _uiSystem);
}

bool PurchaseSpinRouletteUseCases::CanPurchase() const {
    return _rouletteSystem->CanSpin();
}

void PurchaseSpinRouletteUseCases::Purchase(eRoulettePurchaseType kind) {
    // Asked before any payment starts, so that nobody pays for a spin that cannot be had.
    if (!CanPurchase()) {
        return;
    }
    const Action<bool> onDone(this, &PurchaseSpinRouletteUseCases::OnPaymentEnded);
    switch (kind) {
    case eRoulettePurchaseType::Ad:
        _videoService->ShowVideo("ROULETTE/AD", onDone);
        break;
    case eRoulettePurchaseType::Super_Ad:
        _videoService->ShowPremiumVideo("ROULETTE/SUPER_AD", onDone);
        break;
    case eRoulettePurchaseType::Gems:
        PayWithGems();
        break;
    }
}

void PurchaseSpinRouletteUseCases::RetryPaidSpin() {
    // Charges nothing. Without an owed spin this counts as unpaid, and just refreshes the menu.
    OnPaymentEnded(_rouletteSystem->HasPaidSpin());
}

void PurchaseSpinRouletteUseCases::PayWithGems() {
    // The price is rounded to whole gems: 0.6 costs 1, while 0.4 becomes 0 and is free. A tier
    // without a gem price also gives 0.
    const int price =
        RoundToInt(_rouletteSystem->GetActivationCost(RoulettePurchaseUtils::ToStaticId(eRoulettePurchaseType::Gems)));
    if (price < 1) {
        OnPaymentEnded(true);
        return;
    }
    const auto payment = _spendAdapter->PaymentOf(price, "ROULETTE", {"ROULETTE", "SPIN"});
    const auto payAndSpin = [this, payment](const Action<bool>& answer) {
        // Holds its own copy of the answer, as the reply may come after payAndSpin has returned. A
        // refusal is only handed on to the answer.
        const auto onAnswered = [this, answer](bool isPaid) {
            if (isPaid) {
                OnPaymentEnded(true); // At once, so that one waiting popup covers the payment and the prize.
            }
            answer(isPaid);
        };
        payment({this, onAnswered});
    };
    _gemSpending->Pay(price, {this, payAndSpin}, {}, {this, [this] { OnPaymentEnded(false); }});
}

void PurchaseSpinRouletteUseCases::OnPaymentEnded(bool isPaid) {
    RouletteMenu& menu = _uiSystem->GetMenu<RouletteMenu>();
    // Comes before the launch, as a failure reported during it enables the buttons, and disabling
    // them afterwards would lock the menu.
    menu.DisableButtons();
    // An unpaid spin never reaches TryLaunchSpin.
    if (!isPaid || !_rouletteSystem->TryLaunchSpin()) {
        menu.EnableButtons();
        menu.Refresh();
    }
}

} // namespace game
