/*
 * Shows a client sale as a card in the shop, with its contents, price and time left. A refresh
 * fills the card from the services, and each tick updates the time and tells the listener when the
 * sale is no longer active. The info button opens the sale's popup, while the buy button starts
 * the purchase directly.
 */
#include "game/features/offers/sales/ui/ClientSaleShopWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleInfoStaticModel.h"
#include "game/features/offers/sales/SaleService.h"
#include "game/features/offers/sales/ui/ClientSaleUIService.h"
#include "game/features/offers/sales/ui/SalePresentationView.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

DESCRIBE(ClientSaleShopWidget) {
    INJECT(_clientSaleService, _clientSaleUIService, _saleService, _inAppsUIService, _popups);
    FIELDS(_timerValue, _priceLabel, _buyButton, _infoButton);
    PARTS(_presentation);
}

void ClientSaleShopWidget::SubscribeToEventsInternal() {
    Listen(_buyButton->onClick, {this, &ClientSaleShopWidget::OnBuyButtonClick});
    Listen(_infoButton->onClick, {this, [this] { _popups->ShowClientSalePopup(_model); }});
}

void ClientSaleShopWidget::RefreshInternal() {
    const Ref<InAppStaticModel> inApp = _clientSaleService->GetInAppByClientSaleId(_model->id);
    const Ref<SaleInfoStaticModel> info = _saleService->GetSaleInfo(_model->id);
    // Both records are needed to draw the card; if either is missing, the labels and contents stay
    // as they were.
    if (inApp && info) {
        _presentation->Show(*info, inApp, _saleService->GetSaleItemsByInApp(*inApp));
        _priceLabel->SetText(_inAppsUIService->GetInAppPrice(inApp->id));
        _timerValue->SetText(_clientSaleService->GetClientSaleRemainingTimeFormatted(_model->id));
    }
}

void ClientSaleShopWidget::TickInternal(float deltaTime) {
    _timerValue->SetText(_clientSaleService->GetClientSaleRemainingTimeFormatted(_model->id));
    if (!_clientSaleService->IsClientSaleActive(_model->id)) {
        // The card doesn't remove itself. The call is repeated on each tick until the listener
        // takes the card away, so the listener must cope with hearing it more than once.
        _listener->OnSaleShouldBeRemoved(*this);
    }
}

void ClientSaleShopWidget::OnBuyButtonClick() {
    if (const Ref<InAppStaticModel> inApp = _clientSaleService->GetInAppByClientSaleId(_model->id)) {
        _clientSaleUIService->PurchaseClientSale(
            {.saleId = _model->id, .inAppId = inApp->id, .context = "CLIENT_SALE_SHOP"});
    }
}

} // namespace game
