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

Routine SaleMenuEventListener::Buy(std::string saleId, OfferAction onSuccess, Action<> onFailure) {
    _isBuying = true;
    _researchesBackup->TakeSnapshot();
    co_await _waitingService->Around(AwaitPurchase(saleId));
    _isBuying = false;

    if (const OfferTakingResult result = *_result; result.IsTaken()) {
        onSuccess(result);
    } else {
        onFailure();
    }
}

Routine SaleMenuEventListener::AwaitPurchase(std::string saleId) {
    _result.reset();
    _galvoraSalesSystem->Purchase(saleId, {this, [this](const OfferTakingResult& result) { _result = result; }},
                                  {this, [this] { _result = OfferTakingResult{_salesSystem->LastOperationError()}; }});
    co_await Until([this] { return _result.has_value(); });
}

void SaleMenuEventListener::OnPurchaseSuccess(const SaleDynamicModel& sale) {
    _dynamicModel->RemoveSale(sale.id);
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
