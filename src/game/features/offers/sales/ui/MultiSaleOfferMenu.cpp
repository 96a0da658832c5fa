/*
 * Runs the menu that sells a multi-sale's packs one by one. Opening it sets the sale id, from
 * which PreShow gets the model that the refreshes and ticks then read. Purchases go to the menu's
 * service.
 */
#include "game/features/offers/sales/ui/MultiSaleOfferMenu.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/offers/sales/ui/MultiSaleOfferMenuUIService.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

void GalvoraUISystem::ShowMultiSaleOfferMenu(const std::string& saleId) {
    MultiSaleOfferMenu& menu = GetMenu<MultiSaleOfferMenu>();
    // Must precede ShowMenu, since PreShow looks up the model by this id.
    menu.SetSale(saleId);
    ShowMenu(menu);
}

DESCRIBE(MultiSaleOfferMenu) {
    INJECT(_menuService);
    FIELDS(_time, _timeLeftLabel);
}

void MultiSaleOfferMenu::PreShow() {
    SalePacksMenu::PreShow();
    // Refresh reads the model, and unfolding needs the cards that Refresh creates.
    _model = _menuService->GetMenuUIModel(_saleId);
    Refresh();
    UnfoldPacks();
}

void MultiSaleOfferMenu::Refresh() {
    RefreshTime();
    ShowPacks(_model->InAppOfferPreviewModels());
}

void MultiSaleOfferMenu::TickInternal(float deltaTime) {
    RefreshTime();
    if (_model->IsOver()) {
        CloseByItself();
    }
}

void MultiSaleOfferMenu::RefreshTime() {
    _time->SetActive(_model->HasTime());
    _timeLeftLabel->SetText(_model->TimeLeftText());
}

void MultiSaleOfferMenu::OnPurchaseInAppButtonClicked(const std::string& inAppId) {
    _menuService->PurchaseOffer(_saleId, inAppId);
}

} // namespace game
