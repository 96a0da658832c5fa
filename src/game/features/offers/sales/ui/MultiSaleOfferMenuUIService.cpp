/*
 * Connects the multi-sale menu to the sale services. The model answers the menu's questions about
 * time and packs by looking the sale up by its id, and the service creates that model and starts
 * purchases. After a successful purchase it closes the menu first and refreshes the shop at the
 * end.
 */
#include "game/features/offers/sales/ui/MultiSaleOfferMenuUIService.h"

#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/sales/ui/ClientSaleUIService.h"
#include "game/features/offers/sales/ui/MultiSaleOfferMenu.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

/// Reads the sale at every access.
class MultiSaleOfferMenuUIModel : public IMultiSaleOfferMenuUIModel {
public:
    static void Describe(Type<MultiSaleOfferMenuUIModel>& type);

    explicit MultiSaleOfferMenuUIModel(std::string saleId) : _saleId(std::move(saleId)) {}

    // A sale with a duration of 0 has no countdown.
    bool HasTime() const override { return Sale().duration > 0; }

    std::string TimeLeftText() const override {
        return FormatTimeLeft("UI_ONLY_FOR_FORMAT", _clientSaleService->GetClientSaleRemainingTime(_saleId));
    }
    // The first test keeps a sale without a duration open, even if its remaining time reads 0.
    bool IsOver() const override { return HasTime() && _clientSaleService->GetClientSaleRemainingTime(_saleId) == 0; }

    InAppOfferPreviewUIModels InAppOfferPreviewModels() const override {
        return InAppOfferPreviewWidgetUIModel::CreateAll(*_container, _saleId, Sale().in_apps);
    }

private:
    // The sale must exist for as long as the model is used, because the result is dereferenced
    // without a check.
    const SaleStaticModel& Sale() const { return *_clientSaleService->GetClientSaleById(_saleId); }

    Inject<Container> _container;
    Inject<ClientSaleService> _clientSaleService;
    std::string _saleId;
};

DESCRIBE(MultiSaleOfferMenuUIModel) {
    INJECT(_container, _clientSaleService);
}

/// Closes the menu as the rewards open.
class MultiSaleOfferMenuUIService : public IMultiSaleOfferMenuUIService {
public:
    static void Describe(Type<MultiSaleOfferMenuUIService>& type);

    Ref<IMultiSaleOfferMenuUIModel> GetMenuUIModel(const std::string& saleId) const override {
        return _container->Create<MultiSaleOfferMenuUIModel>(saleId);
    }

    void PurchaseOffer(const std::string& saleId, const std::string& inAppId) override {
        // HideOffer runs as the rewards open, and the shop is refreshed once they have closed, or
        // right away if there are none. The failure action is empty because the sale UI service
        // shows the error itself, and the menu stays open for another try.
        _clientSaleUIService->PurchaseClientSale(saleId, inAppId, {this, &MultiSaleOfferMenuUIService::HideOffer},
                                                 {this, [this] { _uiSystem->RefreshShop(); }}, {});
    }

private:
    // Looks the menu up when the purchase succeeds, so the service holds no reference to it in the
    // meantime.
    void HideOffer() { CloseOfferMenu(*_uiSystem, _uiSystem->FindMenu<MultiSaleOfferMenu>()); }

    Inject<Container> _container;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IClientSaleUIService> _clientSaleUIService;
};

BIND_UI_SERVICE(IMultiSaleOfferMenuUIService, MultiSaleOfferMenuUIService);

DESCRIBE(MultiSaleOfferMenuUIService) {
    INJECT(_container, _uiSystem, _clientSaleUIService);
}

} // namespace game
