/*
 * Holds what the cards of premium ride sales share: looking up a sale's records, running its
 * countdown and buying its pack. SetData comes first, as the other steps read the records it
 * stores. Ticks then keep the timer current, and a successful purchase marks the sale as bought.
 * Filling in the labels is left to the subclasses.
 */
#include "game/features/shop/ui/premium_rides/PremiumGeneratorShopWidgetBase.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleInfoStaticModel.h"
#include "game/features/offers/sales/SaleService.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/sales/ui/SalePurchaseButton.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/ui/InAppMarketMenu.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

DESCRIBE(PremiumGeneratorShopWidgetBase) {
    INJECT(_marketSystem, _clientSaleService, _saleService, _uiSystem, _inAppPurchaseAdapter, _rotatingEventsService);
    FIELDS(_titleLabel, _descriptionLabel, _infoButton, _buyButton, _timerGroup, _timerLabel);
}

void PremiumGeneratorShopWidgetBase::SetData(const Ref<SaleStaticModel>& sale,
                                             const Ref<IPremiumGeneratorShopWidgetEventsListener>& listener) {
    _saleStaticModel = sale;
    _listener = listener;
    _saleInfoStaticModel = _saleService->GetSaleInfo(sale->id);
    // Subclasses take a null pack as a sign to leave the card unfilled.
    _inAppStaticModel = _clientSaleService->GetInAppByClientSaleId(sale->id);
    // Hidden until RefreshTimer finds time left, so a reused card doesn't start with the previous
    // sale's timer showing.
    _timerGroup->SetActive(false);
}

void PremiumGeneratorShopWidgetBase::DisposeInternal() {
    // With the sale null, a later tick or info click does nothing, as both check for it.
    _saleStaticModel = nullptr;
    _saleInfoStaticModel = nullptr;
    _inAppStaticModel = nullptr;
}

void PremiumGeneratorShopWidgetBase::SubscribeToEventsInternal() {
    Listen(_buyButton->onClick, {this, &PremiumGeneratorShopWidgetBase::OnBuyButtonClicked});
    Listen(_infoButton->onClick, {this, &PremiumGeneratorShopWidgetBase::OnInfoButtonClick});
}

void PremiumGeneratorShopWidgetBase::RefreshTimer() {
    if (!_saleStaticModel) {
        return;
    }
    const bool hasTimeLeft = _clientSaleService->GetClientSaleRemainingTime(_saleStaticModel->id) > 0;
    // Only ever turns the group on; hiding it is left to SetData.
    if (hasTimeLeft) {
        _timerGroup->SetActive(true);
    }
    _timerLabel->SetText(_clientSaleService->GetClientSaleRemainingTimeFormatted(_saleStaticModel->id));
    // No time left isn't enough to report the end. With 0 seconds left, a sale whose duration is
    // 3600 is reported, while one whose duration is 0 is not. The subclasses also come here from
    // Refresh, so the listener may be called while a card is still being filled.
    if (!hasTimeLeft && _saleStaticModel->duration > 0) {
        _listener->OnClientSaleFinished();
    }
}

void PremiumGeneratorShopWidgetBase::SetPrice() {
    _buyButton->SetData(_saleStaticModel);
}

void PremiumGeneratorShopWidgetBase::OnBuyButtonClicked() {
    // OnPurchaseSuccess is virtual, so this callback runs the subclass's override where there is
    // one.
    _inAppPurchaseAdapter->Purchase(_inAppStaticModel, {"GENERAL_MANAGER"},
                                    ShowPurchaseError(*_uiSystem->Popups, ShopErrorDelaySeconds),
                                    {this, &PremiumGeneratorShopWidgetBase::OnPurchaseSuccess});
}

void PremiumGeneratorShopWidgetBase::OnPurchaseSuccess() {
    // On an event island the pack is also recorded with the rotating events, in addition to the
    // sale being marked below.
    if (_marketSystem->IsCurrentIslandEventIsland()) {
        _rotatingEventsService->SetInAppPurchased(_inAppStaticModel->id);
    }
    _clientSaleService->MarkClientSaleAsBought(_saleStaticModel->id, _inAppStaticModel->id);
}

// Closes the menu that the card sits in, found through its parents. With hideMenu false it does
// nothing.
void PremiumGeneratorShopWidgetBase::OnPurchaseFinished(bool hideMenu) {
    if (hideMenu) {
        game::StartRoutine(*_uiSystem, _uiSystem->CloseMenu(GetNode().GetComponentInParent<Menu>()));
    }
}

void PremiumGeneratorShopWidgetBase::OnInfoButtonClick() {
    if (_saleStaticModel) {
        _uiSystem->Popups->ShowClientSalePopup(_saleStaticModel);
    }
}

} // namespace game
