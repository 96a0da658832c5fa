/*
 * Supplies the regular island's manager menu with prices and a benefit time, and carries out its
 * purchase. The model is given its prices once, when it is created, but asks the market system for
 * the time on each call. The purchase takes the pack id from the controller at the click, not when
 * the menu opened, and passes on an action that closes the menus that led to it.
 */
#include "game/features/offers/no_ads/ui/GeneralManagerUIService.h"

#include "game/base/data/store/InAppStaticModel.h"
#include "game/features/offers/no_ads/GeneralManagerController.h"
#include "game/features/offers/no_ads/ui/GeneralManagerNewMenu.h"
#include "game/features/offers/no_ads/ui/NewManagerPackOfferPopup.h"
#include "game/features/offers/no_ads/ui/PermanentPurchaseService.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/features/offers/ui/ProductPrices.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

class GeneralManagerMenuUIModel : public OfferPriceOf<IGeneralManagerMenuUIModel> {
public:
    static void Describe(Type<GeneralManagerMenuUIModel>& type);

    std::string DurationFormatted() const override {
        return FormatTimeLeft(BENEFIT_HOURS_KEY, _marketSystem->MaxTimePremiumManager());
    }

private:
    Inject<MarketSystem> _marketSystem;
};

DESCRIBE(GeneralManagerMenuUIModel) {
    INJECT(_marketSystem);
}

/// A purchase also closes the starter pack, from which the menu may have been opened.
class GeneralManagerUIService : public IGeneralManagerUIService {
public:
    static void Describe(Type<GeneralManagerUIService>& type);

    Ref<IGeneralManagerMenuUIModel> GetGeneralManagerMenuModel() const override {
        // Made by the container rather than with New, because the model has a market system to be
        // injected.
        const Ref<GeneralManagerMenuUIModel> model = _container->Create<GeneralManagerMenuUIModel>();
        model->SetPrices(_productPrices->Of(eProduct::GENERAL_MANAGER));
        return model;
    }

    void PurchaseGeneralManager() override {
        const auto close = [this] {
            CloseOfferMenu(*_uiSystem, _uiSystem->FindMenu<GeneralManagerNewMenu>());
            // The starter pack can still be open behind the manager's menu when its info button
            // led there, so it is closed too, but only looked for among the visible menus.
            CloseOfferMenu(*_uiSystem, _uiSystem->FindVisibleMenu<NewManagerPackOfferPopup>());
        };
        _purchaseService->Purchase(_controller->GetInAppStaticModel()->id, GeneralManagerController::INAPP_CONTEXT,
                                   {this, close});
    }

private:
    Inject<Container> _container;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<GeneralManagerController> _controller;
    Inject<PermanentPurchaseService> _purchaseService;
    Inject<ProductPrices> _productPrices;
};

BIND_UI_SERVICE(IGeneralManagerUIService, GeneralManagerUIService);

DESCRIBE(GeneralManagerUIService) {
    INJECT(_container, _uiSystem, _controller, _purchaseService, _productPrices);
}

} // namespace game
