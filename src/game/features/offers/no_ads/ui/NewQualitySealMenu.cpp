/*
 * Runs the quality seal's offer menu. Showing it passes the UI service to the buy button and then
 * picks the main or the event benefit, depending on the current island. A click closes the menu
 * and then starts the purchase through the same service, so the menu keeps no price or offer state
 * of its own.
 */
#include "game/features/offers/no_ads/ui/NewQualitySealMenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/offers/no_ads/ui/NewQualitySealUIService.h"
#include "game/features/offers/ui/OfferButton.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

void GalvoraUISystem::ShowQualitySealMenu() {
    ShowMenu(GetMenu<NewQualitySealMenu>());
}

DESCRIBE(NewQualitySealMenu) {
    INJECT(_uiService);
    FIELDS(_mainBenefit, _eventBenefit);
    PARTS(_buyButton);
}

void NewQualitySealMenu::Refresh() {
    _mainBenefit->SetActive(!_uiService->IsEvent());
    _eventBenefit->SetActive(_uiService->IsEvent());
}

void NewQualitySealMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, &NewQualitySealMenu::OnBuyButtonClicked});
}

void NewQualitySealMenu::PreShow() {
    MarketMenu::PreShow();
    // The service is itself an IOfferPriceUIModel, so it can be handed over directly as the offer.
    _buyButton->SetOffer(_uiService);
    Refresh();
}

void NewQualitySealMenu::OnBuyButtonClicked() {
    CloseOfferMenu(*UiSystem, this);
    _uiService->Purchase();
}

DESCRIBE(QualitySealBenefitWidget) {
    FIELDS(_descLabel, _localizationKey, _localizationSheet);
}

void QualitySealBenefitWidget::SetData() {
    _descLabel->SetText(Localization::Get(_localizationKey, _localizationSheet));
}

} // namespace game
