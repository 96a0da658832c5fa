/*
 * Holds what the client sale popups share: loading the sale's records, the countdown and the
 * guarded buy button. SetClientSaleModel must come before the menu is shown; it fills the sale and
 * pack that the other methods read, then lets the derived popup draw itself through ShowContents.
 * Refresh closes the popup when the time runs out.
 */
#include "game/features/offers/sales/ui/ClientSalePopupBase.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/sales/ui/ClientSaleUIService.h"
#include "game/features/offers/sales/ui/SalePurchaseButton.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(ClientSalePopupBase) {
    INJECT(_clientSaleService, _clientSaleUIService, _staticModel);
    FIELDS(_timer, _timerLabel, _buyButton);
}

void ClientSalePopupBase::SetClientSaleModel(const Ref<SaleStaticModel>& sale) {
    _saleStaticModel = sale;
    // Cleared first, so that an early return below can't leave the pack of an earlier sale on
    // offer.
    _inAppStaticModel = nullptr;
    if (!sale) {
        Debug::LogError("Sale static model is null. We shouldn't enter sale menu");
        return;
    }
    if (!_staticModel->salesInfo.Contains(sale->id)) {
        Debug::LogError("Sale info static model is null. We shouldn't enter sale menu");
        return;
    }
    _inAppStaticModel = _clientSaleService->GetInAppByClientSaleId(sale->id);
    if (!_inAppStaticModel) {
        Debug::LogError("In app static model is null. We shouldn't enter sale menu");
        return;
    }
    ShowContents();
    _buyButton->SetData(sale);
}

std::string ClientSalePopupBase::OfferId() const {
    return _saleStaticModel ? _saleStaticModel->id : "";
}

void ClientSalePopupBase::Refresh() {
    if (!_saleStaticModel) {
        return;
    }
    const int secondsLeft = _clientSaleService->GetClientSaleRemainingTime(_saleStaticModel->id);
    // With 90 seconds left the timer shows; at 0 it is hidden and the popup closes. A negative
    // value would hide the timer but keep the popup open.
    _timer->SetActive(secondsLeft > 0);
    _timerLabel->SetText(FormatExpiry(secondsLeft));
    if (secondsLeft == 0) {
        Close();
    }
}

void ClientSalePopupBase::SubscribeToEventsInternal() {
    PopupMenu::SubscribeToEventsInternal();
    const auto buy = [this] {
        // Tested at the press, not when subscribing, because the pack may be set or cleared later.
        // Derived popups can therefore use the pack in OnBuyButtonClick without a check.
        if (_inAppStaticModel) {
            OnBuyButtonClick();
        }
    };
    Listen(_buyButton->onClick, {this, buy});
}

void ClientSalePopupBase::PreShow() {
    PopupMenu::PreShow();
    Refresh();
}

void ClientSalePopupBase::Close() {
    CloseOfferMenu(*UiSystem, this);
}

} // namespace game
