/*
 * Turns a paid piggy bank into gems by way of a debt that the bank's system keeps. A fresh claim
 * and a recovered payment both add the prize to that debt and empty the bank, then the server is
 * asked for the whole sum. A confirmation takes the sum off the debt; a refusal leaves it and
 * starts a wait, after which it is asked for again.
 */
#include "game/features/offers/piggy_bank/PiggyBankClaimService.h"

#include "engine/ui/RectTransform.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/ResourceCalls.h"
#include "game/features/offers/piggy_bank/IPiggyBankStaticModel.h"
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/common/GlobalConstants.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

DESCRIBE(PiggyBankClaimService) {
    INJECT(_piggyBankSystem, _callFactory, _waitingService, _uiSystem, _currencyRewards, _gemsProgress, _messageBus);
}

void PiggyBankClaimService::OnInject() {
    _messageBus->Subscribe<InAppRecoveredEvent>({this, &PiggyBankClaimService::OnInAppRecovered});
}

// Asks for everything owed, not just this prize: 200 from before and a prize of 600 make one call
// for 800, and `onGranted` gets 800. BreakOpen must run first, since it adds the prize to the
// debt.
void PiggyBankClaimService::Claim(int index, const Action<int>& onGranted) {
    BreakOpen(index);
    const int gems = _piggyBankSystem->OwedGems();
    const auto onConfirmed = [this, gems, onGranted] {
        Settle(gems);
        onGranted(gems);
    };
    const auto onRefused = [this] {
        OnRefused();
        _uiSystem->Popups->ShowLabelPopup("UI_LABEL_POPUP_TITLE", "UI_PIGGY_BANK_GEMS_DELAYED");
    };
    _isAsking = true;
    _waitingService->Call(CreateCall(gems), {this, onConfirmed}, {this, onRefused});
}

void PiggyBankClaimService::RetryOwedGems() {
    const int gems = _piggyBankSystem->OwedGems();
    // Gems stay owed until their call is confirmed, so asking during a call would request them
    // twice.
    if (gems <= 0 || _isAsking) {
        return;
    }
    const auto onConfirmed = [this, gems] {
        Settle(gems);
        ShowFlyingGems(gems);
        SendGemsAnalytics(/*index=*/0, gems);
    };
    _isAsking = true;
    CreateCall(gems)->Call({this, onConfirmed}, {this, &PiggyBankClaimService::OnRefused});
}

void PiggyBankClaimService::ShowFlyingGems(int gems) {
    _currencyRewards->ShowCurrencyReward(CurrencyIds::Gems, gems, &_uiSystem->UIContainer().GetNode());
}

void PiggyBankClaimService::SendGemsAnalytics(int index, int gems) {
    const std::string elementId = Format("OFFER_{0}", index);
    _gemsProgress->ReportGain(eGainHardCoinSource::PIGGY_BANK, elementId, gems);
}

/// A payment that arrives late may find the bank reset. It still buys the least that was ever on offer.
void PiggyBankClaimService::BreakOpen(int index) {
    const int least =
        _piggyBankSystem->Model()->StaticModel()->MinimumAmount() * _piggyBankSystem->GetMultiplierByIndex(index);
    // With 300 gems, a minimum of 100 and a multiplier of 2 the prize is 600; a bank that was
    // reset holds 0 and yields 200.
    const int prize = std::max(_piggyBankSystem->GetPrizeByIndex(index), least);
    // The prize is read and the debt recorded before the claim, because claiming sets the amount
    // to zero and saves the game.
    _piggyBankSystem->SetOwedGems(_piggyBankSystem->OwedGems() + prize);
    _piggyBankSystem->ClaimAccumulatedIncome();
}

Ref<CallBase> PiggyBankClaimService::CreateCall(int gems) const {
    const Ref<CallAddPremium> call = _callFactory->Create<CallAddPremium>();
    call->SetCurrency(CurrencyIds::Gems);
    call->SetAmount(gems);
    return call;
}

void PiggyBankClaimService::Settle(int gems) {
    _isAsking = false;
    // Takes off just what this call asked for, so gems that came to be owed meanwhile remain: 800
    // less 600 leaves 200.
    _piggyBankSystem->SetOwedGems(std::max(_piggyBankSystem->OwedGems() - gems, 0));
    _gemsProgress->AddGemsEarnEvent(gems, {GlobalConstants::PIGGY_BANK_CONTEXT});
}

void PiggyBankClaimService::OnRefused() {
    _isAsking = false;
    StartRoutine(*this, RetryLater());
}

Routine PiggyBankClaimService::RetryLater() {
    co_await RealSeconds(RetrySeconds);
    RetryOwedGems();
}

void PiggyBankClaimService::OnInAppRecovered(const InAppRecoveredEvent& event) {
    const Ref<IPiggyBankStaticModel> bank = _piggyBankSystem->Model()->StaticModel();
    // A recovered payment for some other product is not in the bank's list and is left alone.
    if (const int index = bank ? bank->InApps().IndexOf(event.inAppId) : -1; index >= 0) {
        BreakOpen(index);
        RetryOwedGems();
    }
}

} // namespace game
