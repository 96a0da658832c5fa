/*
 * Holds one server sale for the widgets that show it: it fills the presentation, counts the time
 * left and runs the purchase. SetSale decides whether there is a sale at all, and the other
 * methods rely on that through _sale. A successful purchase passes from the event listener through
 * the reward display to the analytics.
 */
#include "game/features/offers/sales/ui/ServerSalePresenter.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/data/sales/SaleDynamicModel.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/ServerTimeController.h"
#include "game/features/offers/sales/SaleInfoStaticModel.h"
#include "game/features/offers/sales/SaleMenuEventListener.h"
#include "game/features/offers/sales/SaleService.h"
#include "game/features/offers/sales/ui/SalePresentationView.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/store/ui/IInAppsUIService.h"

namespace game {

DESCRIBE(ServerSalePresenter) {
    INJECT(_saleService, _eventListener, _rewardsUIService, _inAppsUIService, _serverTime);
    PARTS(_presentation);
    OPTIONAL_FIELDS(_priceLabel);
}

void ServerSalePresenter::SetSale(const Ref<SaleDynamicModel>& sale) {
    const Ref<SaleInfoStaticModel> info = sale ? _saleService->GetSaleInfo(*sale) : nullptr;
    const Ref<InAppStaticModel> inApp = sale ? _saleService->GetSaleInApp(*sale) : nullptr;
    // The sale is kept only if both its info and its pack were found. Otherwise an earlier sale is
    // dropped as well, so Buy does nothing and SecondsLeft gives 0.
    _sale = info && inApp ? sale : nullptr;
    if (!_sale) {
        Debug::LogError("Sale static model is null. We shouldn't enter sale menu");
        return;
    }
    _presentation->Show(*info, inApp, _saleService->GetSaleItems(*sale));
    if (_priceLabel) {
        _priceLabel->SetText(_inAppsUIService->GetInAppPrice(inApp->id));
    }
}

int ServerSalePresenter::SecondsLeft() const {
    // Goes below zero once the end has passed: an end_time of 1000 at time 1005 gives -5. Callers
    // should compare with a range, not with 0.
    return _sale ? _sale->end_time - _serverTime->Time() : 0;
}

void ServerSalePresenter::Buy(const Action<>& onPresented) {
    if (!_sale) {
        return;
    }
    // The callback holds its own reference to the sale, so it reports the one that was bought even
    // if SetSale has changed _sale meanwhile.
    const auto onSuccess = [this, sale = _sale, onPresented](const OfferTakingResult& result) {
        OnPurchaseSuccess(*sale, result, onPresented);
    };
    // A failed purchase only informs the listener; onPresented is not called then.
    _eventListener->OnBuySaleButtonClicked(_sale, {this, onSuccess},
                                           {this, [this] { _eventListener->OnPurchaseError(); }});
}

void ServerSalePresenter::OnPurchaseSuccess(const SaleDynamicModel& sale, const OfferTakingResult& result,
                                            const Action<>& onPresented) {
    _eventListener->OnPurchaseSuccess(sale);
    // The caller's callback is handed on to the reward display, while the analytics below are sent
    // without waiting for it.
    _rewardsUIService->ShowRewards(result.prizes, onPresented, eRewardsMenuType::GACHA_BALL);
    _saleService->SendGemsAnalytics(sale.in_app, result.prizes);
}

} // namespace game
