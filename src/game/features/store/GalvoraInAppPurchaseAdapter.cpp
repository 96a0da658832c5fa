#include "game/base/kernel/bus/IMessageBus.h"
#include "game/features/figures/PremiumResearchesBackup.h"
#include "game/features/offers/purchase_tiers/IPurchaseTiersSystem.h"
#include "game/features/store/GalvoraInAppStaticModel.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/InAppGrantService.h"
#include "game/features/store/InAppSystem.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

/// Holds one taking at a time.
class GalvoraInAppPurchaseAdapter : public IGalvoraInAppPurchaseAdapter {
public:
    static void Describe(Type<GalvoraInAppPurchaseAdapter>& type);

    bool IsPurchasing() const override { return _isPurchasing; }
    void Purchase(const std::string& inAppId, const List<std::string>& context, const Action<>& onError,
                  const OfferAction& onSuccess, const Action<>& onCancel) override;
    void Purchase(const Ref<InAppStaticModel>& staticModel, const List<std::string>& context, const Action<>& onError,
                  const OfferAction& onSuccess, const Action<>& onCancel) override;
    void RecoverPurchases(const Action<const GachaPrizes&>& onRecovered) override;

private:
    struct Taking {
        Ref<InAppStaticModel> inAppStaticModel;
        std::string context;
        Action<> onPurchaseError;
        OfferAction onPurchaseSuccess;
        Action<> onPurchaseCancel;
        double usdStart = 0;
    };

    Routine Take(Taking taking);
    Routine Recover(Action<const GachaPrizes&> onRecovered);
    /// Runs `ask` behind the waiting popup, until it has answered.
    RoutineOf<OfferTakingResult> ResultOf(Action<const OfferAction&> ask);
    Routine Ask(Action<const OfferAction&> ask, Promise<OfferTakingResult> result);
    void Grant(const Taking& taking, const OfferTakingResult& result);

    Inject<MarketGameStaticModel> _staticModel;
    Inject<InAppSystem> _inAppSystem;
    Inject<InAppGrantService> _grants;
    Inject<WaitingService> _waitingService;
    Inject<PremiumResearchesBackup> _researchesBackup;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraData;
    Inject<GemsProgressUseCases> _gemsProgress;
    Inject<IPurchaseTiersEventsListener> _purchaseTiersListener;
    Inject<IMessageBus> _messageBus;
    Inject<PopupsSystem> _popups;

    bool _isPurchasing = false;
};

DESCRIBE(GalvoraInAppPurchaseAdapter) {
    INJECT(_staticModel, _inAppSystem, _grants, _waitingService, _researchesBackup, _progressGoalsExtraData,
           _gemsProgress, _purchaseTiersListener, _messageBus, _popups);
}

void GalvoraInAppPurchaseAdapter::Purchase(const std::string& inAppId, const List<std::string>& context,
                                           const Action<>& onError, const OfferAction& onSuccess,
                                           const Action<>& onCancel) {
    Purchase(_staticModel->GetInApp(inAppId), context, onError, onSuccess, onCancel);
}

void GalvoraInAppPurchaseAdapter::Purchase(const Ref<InAppStaticModel>& staticModel, const List<std::string>& context,
                                           const Action<>& onError, const OfferAction& onSuccess,
                                           const Action<>& onCancel) {
    if (!staticModel.As<GalvoraInAppStaticModel>() || _isPurchasing) {
        return;
    }
    const std::string screen = context.IsEmpty() ? "" : context.First();
    StartRoutine(*this, Take({staticModel, screen, onError, onSuccess, onCancel, _grants->TotalSpent()}));
}

Routine GalvoraInAppPurchaseAdapter::Take(Taking taking) {
    const auto take = [this, &taking](const OfferAction& onEnded) {
        _inAppSystem->Take(taking.inAppStaticModel, taking.context, /*saleId=*/{}, onEnded);
    };
    _researchesBackup->TakeSnapshot();
    const OfferTakingResult result = co_await ResultOf({this, take});

    if (result.IsTaken()) {
        Grant(taking, result);
    } else if (result.IsCancelled()) {
        taking.onPurchaseCancel();
    } else if (result.IsPaid()) {
        taking.onPurchaseCancel(); // The buyer's menu has nothing to say: the store did its part.
        _popups->ShowLabelPopup("UI_LABEL_POPUP_TITLE", "UI_PURCHASE_DELAYED");
    } else {
        taking.onPurchaseError();
    }
}

void GalvoraInAppPurchaseAdapter::RecoverPurchases(const Action<const GachaPrizes&>& onRecovered) {
    StartRoutine(*this, Recover(onRecovered));
}

/// A receipt that the server does not take now waits for the next start.
Routine GalvoraInAppPurchaseAdapter::Recover(Action<const GachaPrizes&> onRecovered) {
    // Whoever is buying a pack delivers it.
    co_await Until([this] { return !_isPurchasing && !_inAppSystem->IsTaking(); });

    _researchesBackup->TakeSnapshot(); // Once, since all the prizes are shown together.
    GachaPrizes prizes;
    for (const platform::Receipt& receipt : _inAppSystem->UnfinishedReceipts()) {
        if (_grants->WasGranted(receipt.order)) {
            _grants->Settle(receipt.order);
            continue;
        }
        const InAppRecoveredEvent event{receipt.payload.GetOr(InAppSystem::InAppKey),
                                        receipt.payload.GetOr(InAppSystem::ContextKey),
                                        receipt.payload.GetOr(InAppSystem::SaleKey), _inAppSystem->PaidAt(receipt)};
        const Taking taking{.inAppStaticModel = _staticModel->GetInApp(event.inAppId),
                            .onPurchaseSuccess = {this, [this, event] { _messageBus->Notify(event); }},
                            .usdStart = _grants->TotalSpent()};
        const auto redeem = [this, receipt](const OfferAction& onEnded) { _inAppSystem->Redeem(receipt, onEnded); };
        if (const OfferTakingResult result = co_await ResultOf({this, redeem}); result.IsTaken()) {
            Grant(taking, result);
            prizes.AddRange(result.prizes);
        }
    }
    onRecovered(prizes);
}

RoutineOf<OfferTakingResult> GalvoraInAppPurchaseAdapter::ResultOf(Action<const OfferAction&> ask) {
    const Promise<OfferTakingResult> result;
    _isPurchasing = true;
    co_await _waitingService->Around(Ask(ask, result));
    _isPurchasing = false;
    co_return co_await result.Result();
}

Routine GalvoraInAppPurchaseAdapter::Ask(Action<const OfferAction&> ask, Promise<OfferTakingResult> result) {
    if (!Guarded("Starting a purchase", [&] { ask(result.Resolver()); })) {
        result.Resolve({eOfferError::STORE});
    }
    co_await result.Result();
}

void GalvoraInAppPurchaseAdapter::Grant(const Taking& taking, const OfferTakingResult& result) {
    const InAppStaticModel& inApp = *taking.inAppStaticModel;
    _grants->BuildPremiumGenerators(inApp);
    // What was paid for arrives even if the screen fails.
    Guarded("Refreshing the park", [&] { _grants->RefreshPark(taking.inAppStaticModel); });
    Guarded("Showing a purchase", [&] { taking.onPurchaseSuccess(result); });
    _grants->AddContents(taking.inAppStaticModel, result);

    const double spend = _grants->TotalSpent() - taking.usdStart;
    _progressGoalsExtraData->AddEventPurchase(inApp.id, spend);
    _gemsProgress->CheckGemsEarnInApp(inApp, InAppGrantService::ContextOf(inApp));
    _purchaseTiersListener->OnPurchaseSucceed(inApp.id, spend == 0 ? inApp.pseudoprice : spend);
    _grants->Settle(result.order);
}

void GalvoraInAppInstaller::InstallBindings(Container& container) {
    container.Bind<IGalvoraInAppPurchaseAdapter>().To<GalvoraInAppPurchaseAdapter>();
    container.Bind<InAppGrantService>();
}

} // namespace game
