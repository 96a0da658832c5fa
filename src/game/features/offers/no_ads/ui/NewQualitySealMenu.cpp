#include "game/features/offers/no_ads/ui/NewQualitySealMenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/features/offers/no_ads/QualitySealController.h"
#include "game/features/offers/no_ads/ui/PermanentPurchaseService.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/features/offers/ui/OfferPriceView.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

void GalvoraUISystem::ShowQualitySealMenu() {
    ShowMenu(GetMenu<NewQualitySealMenu>());
}

DESCRIBE(NewQualitySealMenu) {
    INJECT(_uiService);
    FIELDS(_priceView, _mainBenefit, _eventBenefit);
    PARTS(_buyButton);
}

void NewQualitySealMenu::Refresh() {
    _priceView->Show(_uiService->GetPriceFormatted(), _uiService->GetTimedPriceFormatted(),
                     _uiService->GetOffValue() / 100);
    _mainBenefit->SetActive(!_uiService->IsEvent());
    _eventBenefit->SetActive(_uiService->IsEvent());
}

void NewQualitySealMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, &NewQualitySealMenu::OnBuyButtonClicked});
}

void NewQualitySealMenu::PreShow() {
    MarketMenu::PreShow();
    Refresh();
}

void NewQualitySealMenu::OnBuyButtonClicked() {
    _uiService->Purchase();
    CloseOfferMenu(*UiSystem, this);
}

DESCRIBE(QualitySealBenefitWidget) {
    FIELDS(_descLabel, _localizationKey, _localizationSheet);
}

void QualitySealBenefitWidget::SetData() {
    _descLabel->SetText(Localization::Get(_localizationKey, _localizationSheet));
}

/// Asks the seal's controller.
class NewQualitySealUIService : public INewQualitySealUIService {
public:
    static void Describe(Type<NewQualitySealUIService>& type);

    bool IsDiscountActive() const override { return _controller->IsDiscountActive(); }
    bool IsEvent() const override { return _marketSystem->IsCurrentIslandEventIsland(); }
    void Purchase() override { _purchaseService->Purchase(_controller->GetInAppStaticModel(), "NEW_QUALITY_SEAL"); }
    std::string GetPriceFormatted() const override { return _prices->GetInAppPrice(_controller->RegularInAppId()); }
    std::string GetTimedPriceFormatted() const override { return _prices->GetInAppPrice(_controller->GetInAppId()); }
    float GetOffValue() const override { return _controller->GetDiscountForCurrent() * 100; }

private:
    Inject<QualitySealController> _controller;
    Inject<MarketSystem> _marketSystem;
    Inject<IInAppsUIService> _prices;
    Inject<PermanentPurchaseService> _purchaseService;
};

BIND_UI_SERVICE(INewQualitySealUIService, NewQualitySealUIService);

DESCRIBE(NewQualitySealUIService) {
    INJECT(_controller, _marketSystem, _prices, _purchaseService);
}

} // namespace game
