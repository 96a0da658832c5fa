/*
 * Works out what the starter pack holds for this player and sells it. A sale id leads to a pack,
 * the pack to its gacha view, and the view to item quantities, from which the money and gems are
 * drawn. The results go into a plain model that nothing here updates, so it takes another SetSale
 * to bring new figures. Buying, and the question before closing, are handed on to the sale UI
 * service and the offer menus.
 */
#include "game/features/offers/no_ads/ui/NewManagerPackOfferPopupUIService.h"

#include "game/base/data/store/InAppStaticModel.h"
#include "game/features/boosters/time_warps/TimeWarpService.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/GalvoraItemType.h"
#include "game/features/offers/no_ads/ui/GeneralManagerUIService.h"
#include "game/features/offers/no_ads/ui/NewManagerPackOfferPopup.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleInfoStaticModel.h"
#include "game/features/offers/sales/ui/ClientSaleUIService.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

/// Reads the pack's contents from its gacha view.
class NewManagerPackOfferPopupUIService : public INewManagerPackOfferPopupUIService {
public:
    static void Describe(Type<NewManagerPackOfferPopupUIService>& type);

    Ref<INewManagerPackOfferPopupUIModel> GetPopupUIModel(const std::string& saleStaticId) const override;
    // On a regular island this opens the menu whose purchase also closes this popup.
    void OpenGeneralManagerInfo() override { _uiSystem->ShowGeneralManagerMenu(); }
    void PurchasePackOffer() override;

    void TryClosePackOffer(const Action<>& onAccept, const Action<>& onCancel) override {
        AskToGiveUpOffer(*_uiSystem, onAccept, onCancel);
    }

private:
    /// Its time warps are worth what they would bring now.
    double MoneyIn(const Map<std::string, int>& items) const;

    Inject<GalvoraUISystem> _uiSystem;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<TimeWarpService> _timeWarps;
    Inject<MarketSystem> _marketSystem;
    Inject<ClientSaleService> _clientSaleService;
    Inject<IClientSaleUIService> _clientSaleUIService;
    Inject<IInAppsUIService> _prices;
};

BIND_UI_SERVICE(INewManagerPackOfferPopupUIService, NewManagerPackOfferPopupUIService);

DESCRIBE(NewManagerPackOfferPopupUIService) {
    INJECT(_uiSystem, _staticModel, _timeWarps, _marketSystem, _clientSaleService, _clientSaleUIService, _prices);
}

Ref<INewManagerPackOfferPopupUIModel>
NewManagerPackOfferPopupUIService::GetPopupUIModel(const std::string& saleStaticId) const {
    const Ref<InAppStaticModel> inApp = _clientSaleService->GetInAppByClientSaleId(saleStaticId);
    const Map<std::string, int>& items = _staticModel->GetGachaView(inApp->gacha)->ItemsQuantity();
    const float discount = _staticModel->salesInfo.At(saleStaticId)->discount;

    const auto model = New<NewManagerPackOfferPopupUIModel>();
    // Uses the same text key and time as the manager's own menu, so both state the same benefit.
    model->durationFormatted =
        FormatTimeLeft(IGeneralManagerMenuUIModel::BENEFIT_HOURS_KEY, _marketSystem->MaxTimePremiumManager());
    model->money = MoneyIn(items);
    // Counts this one id only; gems under another id in the view would not show.
    model->gems = items.GetOr("gems_2");
    model->inAppId = inApp->id;
    // One discount serves both the original price and the shown saving, so the two cannot
    // disagree.
    model->SetPrices(_prices->GetOriginalInAppPriceWithDiscount(inApp->id, discount), _prices->GetInAppPrice(inApp->id),
                     discount);
    return model;
}

double NewManagerPackOfferPopupUIService::MoneyIn(const Map<std::string, int>& items) const {
    // Money given outright comes first, then each time warp's yield times its quantity: 500 and
    // two warps of 300 each make 500 + 2 * 300 = 1100.
    double money = items.GetOr("money");
    for (const auto& [id, quantity] : items) {
        const Ref<GalvoraItemStaticModel> item = _staticModel->GetItem(id);
        // An id that gives no item is skipped, and so is an item of another type.
        if (item && item->type == GalvoraItemType::TimeWarp.Id) {
            money += quantity * _timeWarps->GetAmountOfMoneyGeneratedByTimeWarp(static_cast<float>(item->timeAmount));
        }
    }
    return money;
}

void NewManagerPackOfferPopupUIService::PurchasePackOffer() {
    // Handed over as `onSuccessEnd` and not run here, so that starting a purchase does not close
    // the popup.
    const auto close = [this] { CloseOfferMenu(*_uiSystem, _uiSystem->FindMenu<NewManagerPackOfferPopup>()); };
    _clientSaleUIService->PurchaseClientSale({.saleId = NewManagerPackOfferPopup::SaleId,
                                              .inAppId = NewManagerPackOfferPopup::SaleId,
                                              .context = "NEW_MANAGER_PACK",
                                              .rewardsMenu = eRewardsMenuType::BASIC,
                                              .onSuccessEnd = {this, close}});
}

} // namespace game
