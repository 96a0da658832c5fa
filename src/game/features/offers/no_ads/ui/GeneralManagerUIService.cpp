#include "game/features/offers/no_ads/ui/GeneralManagerUIService.h"

#include "game/features/offers/no_ads/GeneralManagerController.h"
#include "game/features/offers/no_ads/ui/GeneralManagerNewMenu.h"
#include "game/features/offers/no_ads/ui/NewManagerPackOfferPopup.h"
#include "game/features/offers/no_ads/ui/PermanentPurchaseService.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

/// Follows the manager's controller.
class GeneralManagerMenuUIModel : public IGeneralManagerMenuUIModel {
public:
    static void Describe(Type<GeneralManagerMenuUIModel>& type);

    std::string Price() const override { return _prices->GetInAppPrice(_controller->RegularInAppId()); }
    std::string TimedPrice() const override { return _prices->GetInAppPrice(_controller->GetInAppId()); }
    bool IsDiscountActive() const override { return _controller->IsDiscountActive(); }
    float OffValue() const override { return _controller->GetDiscountForCurrent() * 100; }

    std::string DurationFormatted() const override {
        return FormatTimeLeft(BENEFIT_HOURS_KEY, _marketSystem->MaxTimePremiumManager());
    }

private:
    Inject<MarketSystem> _marketSystem;
    Inject<IInAppsUIService> _prices;
    Inject<GeneralManagerController> _controller;
};

DESCRIBE(GeneralManagerMenuUIModel) {
    INJECT(_marketSystem, _prices, _controller);
}

/// A purchase also closes the starter pack, from which the menu may have been opened.
class GeneralManagerUIService : public IGeneralManagerUIService {
public:
    static void Describe(Type<GeneralManagerUIService>& type);

    Ref<IGeneralManagerMenuUIModel> GetGeneralManagerMenuModel() const override {
        return _container->Create<GeneralManagerMenuUIModel>();
    }

    void PurchaseGeneralManager() override {
        const auto close = [this] {
            CloseOfferMenu(*_uiSystem, _uiSystem->FindMenu<GeneralManagerNewMenu>());
            CloseOfferMenu(*_uiSystem, _uiSystem->FindVisibleMenu<NewManagerPackOfferPopup>());
        };
        _purchaseService->Purchase(_controller->GetInAppStaticModel(), GeneralManagerController::INAPP_CONTEXT,
                                   {this, close});
    }

private:
    Inject<Container> _container;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<GeneralManagerController> _controller;
    Inject<PermanentPurchaseService> _purchaseService;
};

BIND_UI_SERVICE(IGeneralManagerUIService, GeneralManagerUIService);

DESCRIBE(GeneralManagerUIService) {
    INJECT(_container, _uiSystem, _controller, _purchaseService);
}

} // namespace game
