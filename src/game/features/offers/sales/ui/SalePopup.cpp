#include "game/features/offers/sales/ui/SalePopup.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/data/sales/SaleDynamicModel.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/sales/ui/SalePurchaseButton.h"
#include "game/features/offers/sales/ui/ServerSalePresenter.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/hud/MainMenu.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {
namespace {

constexpr int TimerUnits = 3;

} // namespace

void PopupsSystem::ShowSalePopup(const Ref<SaleDynamicModel>& sale) {
    SalePopup& popup = _uiSystem->GetMenu<SalePopup>();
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
    _buyButton->SetData(sale ? _staticModel->sales.GetOr(sale->id) : nullptr);
}

void SalePopup::Refresh() {
    _timerLabel->SetText(FormatTimeLeft("UI_EXPIRES_IN", _presenter->SecondsLeft(), TimerUnits));
    if (_presenter->SecondsLeft() < 1) {
        CloseOfferMenu(*UiSystem, this);
    }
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
    _presenter->Buy({&UiSystem->GetMainMenu(), &MainMenu::RefreshOnGainFocus});
    CloseOfferMenu(*UiSystem, this);
}

DESCRIBE(SaleMenu) {
    FIELDS(_timerLabel, _buyButton);
    PARTS(_presenter);
}

void SaleMenu::SetSale(const Ref<SaleDynamicModel>& sale) {
    _presenter->SetSale(sale);
    Refresh();
}

void SaleMenu::Refresh() {
    _timerLabel->SetText(FormatTimeLeft("UI_EXPIRES_IN", _presenter->SecondsLeft(), TimerUnits));
}

void SaleMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, &SaleMenu::OnBuyButtonClick});
}

void SaleMenu::OnBuyButtonClick() {
    _presenter->Buy({this, [this] { CloseOfferMenu(*UiSystem, this); }});
}

} // namespace game
