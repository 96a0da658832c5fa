/*
 * Shows a weekend sale through its face and reports clicks with the sale's id added. The face
 * sends purchase clicks back here, because InitializeInternal makes this card its listener.
 */
#include "game/features/shop/ui/offers/WeekendSaleShopOfferWidget.h"

#include "game/features/offers/sales/ui/InAppOfferPreviewWidgetUIModel.h"
#include "game/features/shop/ui/offers/SaleShopOfferFace.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(WeekendSaleShopOfferWidget) {
    PARTS(_face, _infoButton, _button);
}

void WeekendSaleShopOfferWidget::InitializeInternal() {
    _face->SetListener(this);
}

void WeekendSaleShopOfferWidget::SubscribeToEventsInternal() {
    // Both buttons share this action, so neither of them buys; a purchase arrives through
    // OnPurchaseInAppButtonClicked.
    const Action<> showInfo{this, [this] { _listener->OnWeekendSaleOfferInfoButtonClicked(_model->SaleId()); }};
    Listen(_infoButton->onClick, showInfo);
    Listen(_button->onClick, showInfo);
}

void WeekendSaleShopOfferWidget::RefreshInternal() {
    _face->ShowSale(*_model);
    // Shows the first pack alone. With no packs, both buttons keep the state they had.
    if (const InAppOfferPreviewUIModels packs = _model->InAppOfferPreviewModels(); !packs.IsEmpty()) {
        const bool isForSale = _face->ShowPack(packs.First());
        _button->SetInteractable(isForSale);
        _infoButton->SetInteractable(isForSale);
    }
}

void WeekendSaleShopOfferWidget::TickInternal(float deltaTime) {
    _face->ShowTimeLeft(_model->TimeLeft());
}

void WeekendSaleShopOfferWidget::OnPurchaseInAppButtonClicked(const std::string& inAppId) {
    _listener->OnWeekendSalePurchaseInAppButtonClicked(_model->SaleId(), inAppId);
}

REGISTER(WeekendSaleShopOfferWidgetPool);

} // namespace game
