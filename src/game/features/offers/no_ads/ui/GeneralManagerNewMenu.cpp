#include "game/features/offers/no_ads/ui/GeneralManagerNewMenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/offers/no_ads/GeneralManagerController.h"
#include "game/features/offers/no_ads/ui/NewManagerPackOfferPopup.h"
#include "game/features/offers/no_ads/ui/PermanentPurchaseService.h"
#include "game/features/offers/no_ads/ui/TimedOfferMenu.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

void GalvoraUISystem::ShowGeneralManagerMenu() {
    if (_marketSystem->IsCurrentIslandEventIsland()) {
        ShowMenu(GetMenu<GeneralManagerMenu>());
    } else {
        ShowMenu(GetMenu<GeneralManagerNewMenu>());
    }
}

DESCRIBE(GeneralManagerNewMenu) {
    INJECT(_uiService, _marketSystem, _assetProvider);
    FIELDS(_picture, _nameLabel, _hoursLabel, _priceView);
    PARTS(_buyButton);
}

void GeneralManagerNewMenu::Refresh() {
    _hoursLabel->SetText(_model->DurationFormatted());
    _priceView->Show(*_model);
}

void GeneralManagerNewMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, [this] { _uiService->PurchaseGeneralManager(); }});
}

void GeneralManagerNewMenu::PreShow() {
    MarketMenu::PreShow();
    const IslandStaticModel& island = *_marketSystem->CurrentIslandModel()->staticModel;
    _picture->SetSprite(_assetProvider->ProvideResourceByName(island.manager_icon));
    _nameLabel->SetText(Localization::Get(island.manager_localization_key));
    SetData(_uiService->GetGeneralManagerMenuModel());
    Refresh();
}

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
        _purchaseService->Purchase(_controller->GetInAppStaticModel(), "GENERAL_MANAGER", {this, close});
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
