/*
 * Shows the pass as a single shop card and turns a click on it into a purchase. The menu registers
 * as the card's listener once, at initialisation, while each show gives the card a newly fetched
 * model.
 */
#include "game/features/rotating_events/ui/offers/QuestRotatingEventVipOfferMiniMenu.h"

#include "game/features/rotating_events/ui/offers/QuestRotatingEventVipOfferMiniMenuUIService.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(QuestRotatingEventVipOfferMiniMenu) {
    INJECT(_uiService);
    PARTS(_shopOfferWidget);
}

void QuestRotatingEventVipOfferMiniMenu::OnOfferClicked(ShopOfferWidget& offer) {
    // The id is taken from the clicked card's model, so what is bought is what the card shows.
    _uiService->PurchaseOffer(offer.Model()->InAppId());
}

void QuestRotatingEventVipOfferMiniMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _shopOfferWidget->SetListener(this);
}

void QuestRotatingEventVipOfferMiniMenu::PreShow() {
    MarketMenu::PreShow();
    ShowModel(*_shopOfferWidget, _uiService->GetMenuUIModel()->ShopOfferWidgetModel());
}

void GalvoraUISystem::ShowQuestRotatingEventVipOfferMiniMenu() {
    ShowMenu(GetMenu<QuestRotatingEventVipOfferMiniMenu>());
}

} // namespace game
