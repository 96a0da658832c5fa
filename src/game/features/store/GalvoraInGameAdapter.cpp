#include "game/features/store/GalvoraInGameAdapter.h"

#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/features/store/InGameSystem.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

DESCRIBE(GalvoraInGameAdapter) {
    INJECT(_waitingService, _inGameSystem, _progressGoalsExtraDataSystem, _uiSystem, _localGachaPrizeModelService,
           _currenciesSystem, _currencyRewardsUseCases, _gemsProgressUseCases);
}

void GalvoraInGameAdapter::Purchase(Ref<GalvoraInGameStaticModel> inGame, const List<std::string>& context,
                                    SuccessAction onPurchaseSuccess, Action<> onPurchaseFailed) {
    _inGameStaticModel = std::move(inGame);
    _context = context;
    _onPurchaseSuccess = std::move(onPurchaseSuccess);
    _onPurchaseError = std::move(onPurchaseFailed);
    if (!_inGameStaticModel) {
        return;
    }
    _waitingService->While({this, &GalvoraInGameAdapter::AskServer}, {this, &GalvoraInGameAdapter::OnPurchaseError});
}

void GalvoraInGameAdapter::AskServer(const Waiting& waiting) {
    _inGameSystem->PurchaseWithReply(_inGameStaticModel, _context.IsEmpty() ? "" : _context.First(),
                                     waiting.Then<Ref<CallInGame>>({this, &GalvoraInGameAdapter::OnPurchaseEnds}));
}

void GalvoraInGameAdapter::OnPurchaseEnds(Ref<CallInGame> call) {
    if (call && call->result == RESULT_OK) {
        OnPurchaseSuccess(*call);
    } else {
        OnPurchaseError();
    }
}

void GalvoraInGameAdapter::OnPurchaseSuccess(CallInGame& call) {
    TryToAddLocalPrizes(call);
    _progressGoalsExtraDataSystem->AddSpentPremium(_inGameStaticModel->id, _inGameStaticModel->amount);
    _gemsProgressUseCases->AddGemsSinkEvent(_inGameStaticModel->amount, _context);

    // Forgotten first, because the caller may start its next purchase at once.
    const SuccessAction onSuccess = _onPurchaseSuccess;
    ResetCallbacks();
    onSuccess(call);
}

void GalvoraInGameAdapter::OnPurchaseError() {
    const Action<> onError = _onPurchaseError;
    ResetCallbacks();
    onError();
}

void GalvoraInGameAdapter::ResetCallbacks() {
    _onPurchaseSuccess = nullptr;
    _onPurchaseError = nullptr;
}

void GalvoraInGameAdapter::TryToAddLocalPrizes(const CallInGame& call) {
    TryAddCurrencies();
    _localGachaPrizeModelService->AddLocalPrizes(call.prizes, PrizeContext());
}

/// A list of amounts that is shorter than the list of currencies repeats its last amount.
void GalvoraInGameAdapter::TryAddCurrencies() {
    const Array<std::string>& currencies = _inGameStaticModel->currencies;
    const Array<int>& amounts = _inGameStaticModel->currencies_amount;
    if (amounts.IsEmpty()) {
        return;
    }
    for (int index = 0; index < currencies.Count(); ++index) {
        const int amount = amounts[std::min(index, amounts.Count() - 1)];
        _currenciesSystem->Add(currencies[index], amount, PrizeContext());
        _currencyRewardsUseCases->ShowCurrencyReward(currencies[index], amount, _uiSystem->MainMenuNode());
    }
}

List<std::string> GalvoraInGameAdapter::PrizeContext() const {
    return {"IN_GAMES", _inGameStaticModel->id};
}

DESCRIBE(InGameEventsListener) {
    INJECT(_inGameAdapter);
}

void InGameEventsListener::OnInGamePurchased(Ref<GalvoraInGameStaticModel> inGameModel,
                                             const List<std::string>& context, Action<> onSuccess, Action<> onError) {
    _inGameAdapter->Purchase(std::move(inGameModel), context, Unowned(onSuccess), std::move(onError));
}

void GalvoraInGameInstaller::InstallBindings(Container& container) {
    container.Bind<IInGameEventsListener>().To<InGameEventsListener>();
    container.Bind<GalvoraInGameAdapter>();
}

} // namespace game
