/*
 * Shows the server sale's timer and buy button, leaving time and purchase to the presenter.
 * SetSale hands over the sale and then refreshes the label.
 */
#include "game/features/offers/sales/ui/SaleMenu.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/data/sales/SaleDynamicModel.h"
#include "game/features/offers/sales/ui/ServerSalePresenter.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

DESCRIBE(SaleMenu) {
    FIELDS(_timerLabel, _buyButton);
    PARTS(_presenter);
}

void SaleMenu::SetSale(const Ref<SaleDynamicModel>& sale) {
    _presenter->SetSale(sale);
    Refresh();
}

void SaleMenu::Refresh() {
    _timerLabel->SetText(FormatExpiry(_presenter->SecondsLeft()));
}

void SaleMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, &SaleMenu::OnBuyButtonClick});
}

void SaleMenu::OnBuyButtonClick() {
    // The menu does not close at the click: closing is passed to the presenter as a callback.
    _presenter->Buy({this, [this] { CloseOfferMenu(*UiSystem, this); }});
}

} // namespace game
