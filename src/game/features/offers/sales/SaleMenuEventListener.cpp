/*
 * Runs the purchase of a sale from the button click to the callbacks of the screen. The click
 * starts Buy, which wraps Purchase in the waiting service and then picks a callback by the result.
 * The flag _isBuying spans that wait, and clicks that come meanwhile are dropped without a
 * callback.
 */
#include "game/features/offers/sales/SaleMenuEventListener.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/features/figures/PremiumResearchesBackup.h"
#include "game/features/offers/sales/GalvoraSalesSystem.h"
#include "game/features/offers/sales/SaleDependencyResolver.h"
#include "game/features/offers/sales/SalesSystem.h"
#include "game/features/store/InAppGrantService.h"
#include "game/features/store/ui/InAppMarketMenu.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

DESCRIBE(SaleMenuEventListener) {
    INJECT(_galvoraSalesSystem, _salesSystem, _saleService, _dependencyResolver, _salesWarehouse, _dynamicModel,
           _grants, _researchesBackup, _waitingService, _popups);
}

void SaleMenuEventListener::OnBuySaleButtonClicked(const Ref<SaleDynamicModel>& sale, const OfferAction& onSuccess,
                                                   const Action<>& onFailure) {
    if (!_isBuying) {
        StartRoutine(*this, Buy(sale->id, onSuccess, onFailure));
    }
}

// Takes its arguments by value, since the routine can outlive the references that the click
// handler was given.
Routine SaleMenuEventListener::Buy(std::string saleId, OfferAction onSuccess, Action<> onFailure) {
    // Purchase gets a copy of this promise and resolves it, and the outcome is read here through
    // the original.
    const Promise<OfferTakingResult> purchase;
    _isBuying = true;
    _researchesBackup->TakeSnapshot();
    co_await _waitingService->Around(Purchase(saleId, purchase));
    // Cleared before the callbacks, so that a callback can start another purchase.
    _isBuying = false;

    if (const OfferTakingResult result = co_await purchase.Result(); result.IsTaken()) {
        onSuccess(result);
    } else {
        onFailure();
    }
}

Routine SaleMenuEventListener::Purchase(std::string saleId, Promise<OfferTakingResult> result) {
    // The failure callback carries no reason, so the error is read back from _salesSystem.
    const auto onFailed = [this, result] { result.Resolve({_salesSystem->LastOperationError()}); };
    _galvoraSalesSystem->Purchase(saleId, result.Resolver(), {this, onFailed});
    // Keeps this routine, and with it the wait around it, going until a callback has resolved the
    // promise.
    co_await result.Result();
}

void SaleMenuEventListener::OnPurchaseSuccess(const SaleDynamicModel& sale) {
    _dynamicModel->RemoveSale(sale.id);
    // A rebuild of the warehouse may already have dropped the sale, hence the check before
    // Unregister.
    if (_salesWarehouse->Find(sale.id)) {
        _salesWarehouse->Unregister(sale.id);
    }
    _dependencyResolver->RegisterPurchasedSale(sale.id);
    _grants->RefreshPark(_saleService->GetSaleInApp(sale));
}

void SaleMenuEventListener::OnPurchaseError() {
    if (_salesSystem->LastOperationError() != eOfferError::CANCELLED) {
        ShowPurchaseError (*_popups)();
    }
}

} // namespace game
