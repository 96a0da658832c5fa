/*
 * Shows the server sale as a popup, with a countdown and a purchase button. The presenter holds
 * the sale, and Refresh closes the popup once its time is up.
 */
#include "game/features/offers/sales/ui/SalePopup.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/data/sales/SaleDynamicModel.h"
#include "game/features/offers/sales/ui/SalePurchaseButton.h"
#include "game/features/offers/sales/ui/ServerSalePresenter.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/hud/MainMenu.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

void PopupsSystem::ShowSalePopup(const Ref<SaleDynamicModel>& sale) {
    SalePopup& popup = _uiSystem->GetMenu<SalePopup>();
    // The sale goes in before the popup is shown, because PreShow refreshes the timer from it.
    popup.SetSale(sale);
    ShowPopup(popup);
}

DESCRIBE(SalePopup) {
    INJECT(_staticModel);
    FIELDS(_timerLabel, _buyButton);
    PARTS(_presenter);
}

void SalePopup::SetSale(const Ref<SaleDynamicModel>& sale) {
    _presenter->SetSale(sale);
    // Without a sale, or with an id that the table lacks, the button gets null.
    _buyButton->SetData(sale ? _staticModel->sales.GetOr(sale->id) : nullptr);
}

void SalePopup::Refresh() {
    _timerLabel->SetText(FormatExpiry(_presenter->SecondsLeft()));
    // One second left keeps the popup open; 0 closes it.
    if (_presenter->SecondsLeft() < 1) {
        CloseOfferMenu(*UiSystem, this);
    }
}

std::string SalePopup::OfferId() const {
    return _presenter->Sale() ? _presenter->Sale()->id : "";
}

void SalePopup::SubscribeToEventsInternal() {
    PopupMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, &SalePopup::OnBuyButtonClick});
}

void SalePopup::PreShow() {
    PopupMenu::PreShow();
    Refresh();
}

void SalePopup::OnBuyButtonClick() {
    // The callback belongs to the main menu because this popup closes right after the call.
    _presenter->Buy({&UiSystem->GetMainMenu(), &MainMenu::RefreshOnGainFocus});
    CloseOfferMenu(*UiSystem, this);
}

} // namespace game
