/*
 * Supplies the weekend menu with its model and carries out its purchases. GetMenuUIModel goes from
 * the current weekly sale to the player's tier, from the tier to a pack, and wraps that pack in a
 * model. The model passes the pack's contents through and asks the client sale service for the
 * time on each call, so it needs no updating while the menu is open.
 */
#include "game/features/offers/sales/ui/WeekendSaleOfferMenuUIService.h"

#include "game/base/data/store/InAppStaticModel.h"
#include "game/features/offers/purchase_tiers/IPurchaseTiersSystem.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/ClientSaleViewRotationService.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/sales/ui/ClientSaleUIService.h"
#include "game/features/offers/sales/ui/WeekendSaleOfferMenu.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

/// One pack, as a card would show it, and its sale's time.
class WeekendSaleOfferMenuUIModel : public IWeekendSaleOfferMenuUIModel {
public:
    static void Describe(Type<WeekendSaleOfferMenuUIModel>& type);

    // The pack model is the source of both ids, so the time shown belongs to the same sale as the
    // pack.
    explicit WeekendSaleOfferMenuUIModel(const Ref<InAppOfferPreviewWidgetUIModel>& pack) : _pack(pack) {}

    std::string SaleId() const override { return _pack->SaleId(); }
    std::string InAppId() const override { return _pack->InAppId(); }
    GachaItemUIModels GachaItemModels() const override { return _pack->GachaItemModels(); }
    Ref<IInAppOfferButtonUIModel> OfferButtonModel() const override { return _pack->OfferButtonModel(); }

    std::string TimeLeftText() const override {
        // Computed at each call, which lets the menu's tick turn it into a running countdown.
        return FormatTimeLeft("UI_ONLY_FOR_FORMAT", _clientSaleService->GetClientSaleRemainingTime(SaleId()));
    }
    // Depends on the remaining time being exactly 0 at the end; the menu closes itself on the
    // first tick that sees this.
    bool IsOver() const override { return _clientSaleService->GetClientSaleRemainingTime(SaleId()) == 0; }

private:
    Inject<ClientSaleService> _clientSaleService;
    Ref<InAppOfferPreviewWidgetUIModel> _pack;
};

DESCRIBE(WeekendSaleOfferMenuUIModel) {
    INJECT(_clientSaleService);
}

/// Picks the pack by the tier that was cached when the sale began.
class WeekendSaleOfferMenuUIService : public IWeekendSaleOfferMenuUIService {
public:
    static void Describe(Type<WeekendSaleOfferMenuUIService>& type);

    Ref<IWeekendSaleOfferMenuUIModel> GetMenuUIModel() const override {
        const Ref<SaleStaticModel> sale = _rotationService->GetCurrentWeeklySale();
        // A null model is the signal for the caller not to open the menu.
        if (!sale) {
            return nullptr;
        }
        const int tier = _purchaseTiersSystem->GetTierSelected(sale->purchase_tier_id);
        // The result is dereferenced at once, so the sale must have a pack for the tier selected.
        const std::string inAppId = _clientSaleService->GetInAppByClientSaleId(sale->id, tier)->id;
        // Both models are created through the container, as the outer one depends on it for its
        // injected sale service. The inner one is made first and becomes the constructor's pack.
        return _container->Create<WeekendSaleOfferMenuUIModel>(
            _container->Create<InAppOfferPreviewWidgetUIModel>(sale->id, inAppId, /*tierId=*/""));
    }

    void PurchaseSale(const std::string& saleId, const std::string& inAppId) override {
        // The menu is looked up when this runs, not when the purchase starts, so no reference to
        // it is held in between.
        const auto close = [this] { CloseOfferMenu(*_uiSystem, _uiSystem->FindMenu<WeekendSaleOfferMenu>()); };
        _clientSaleUIService->PurchaseClientSale(saleId, inAppId, {}, {this, close}, {});
    }

private:
    Inject<Container> _container;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<ClientSaleService> _clientSaleService;
    Inject<ClientSaleViewRotationService> _rotationService;
    Inject<IPurchaseTiersSystem> _purchaseTiersSystem;
    Inject<IClientSaleUIService> _clientSaleUIService;
};

// Ties the interface to this class, which is visible only here. The opening function resolves the
// interface and never names the implementation.
BIND_UI_SERVICE(IWeekendSaleOfferMenuUIService, WeekendSaleOfferMenuUIService);

// The container is injected as well, because the service creates its models with it.
DESCRIBE(WeekendSaleOfferMenuUIService) {
    INJECT(_container, _uiSystem, _clientSaleService, _rotationService, _purchaseTiersSystem, _clientSaleUIService);
}

} // namespace game
