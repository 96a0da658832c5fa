/*
 * Ties the shop's card to a presenter, which holds the sale, sells it and knows its remaining
 * time. The buttons ask the presenter for the sale at the moment of the click, so a later SetData
 * needs no new subscription.
 */
#include "game/features/offers/sales/ui/SaleShopWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/data/sales/SaleDynamicModel.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/offers/sales/SaleService.h"
#include "game/features/offers/sales/ui/ServerSalePresenter.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

DESCRIBE(SaleShopWidget) {
    INJECT(_saleService, _popups);
    FIELDS(_timerValue, _buyButton, _infoButton);
    PARTS(_presenter);
}

void SaleShopWidget::SetData() {
    if (const Ref<SaleDynamicModel> sale = _saleService->GetCurrentActiveSale()) {
        _presenter->SetSale(sale);
    }
}

void SaleShopWidget::SubscribeToEventsInternal() {
    Listen(_buyButton->onClick, {this, [this] { _presenter->Buy(); }});
    Listen(_infoButton->onClick, {this, [this] { _popups->ShowSalePopup(_presenter->Sale()); }});
}

void SaleShopWidget::TickInternal(float deltaTime) {
    // Without a sale SecondsLeft returns 0, which would hide the card below as if a sale had just
    // ended.
    if (!_presenter->Sale()) {
        return;
    }
    _timerValue->SetText(ToCountdown(_presenter->SecondsLeft()));
    // The time left may already be negative at this tick, so the test is not for exactly 0.
    if (_presenter->SecondsLeft() < 1) {
        GetNode().SetActive(false);
    }
}

} // namespace game
