/*
 * Fills a bundle's card with its texts, items and price, and finishes a purchase of it. SetData
 * loads the records through the base class and then refreshes at once. After a purchase, the
 * boosters in the pack are notified and the menu closes.
 */
#include "game/features/shop/ui/premium_rides/PremiumGeneratorShopWidgetMulti.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/boosters/drafts/DraftBoosterController.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleInfoStaticModel.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/features/offers/sales/SaleService.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/sales/ui/SaleItemsContainerWidget.h"

namespace game {

DESCRIBE(PremiumGeneratorShopWidgetMulti) {
    INJECT(_draftBoosterSystem);
    PARTS(_saleItemsContainer);
}

void PremiumGeneratorShopWidgetMulti::SetData(const Ref<SaleStaticModel>& sale,
                                              const Ref<IPremiumGeneratorShopWidgetEventsListener>& listener) {
    PremiumGeneratorShopWidgetBase::SetData(sale, listener);
    Refresh();
}

void PremiumGeneratorShopWidgetMulti::Refresh() {
    // The pack is checked first: disposal clears it together with the sale, so the sale's id isn't
    // read on an emptied card. An inactive sale leaves the card as it was.
    if (!_inAppStaticModel || !_clientSaleService->IsClientSaleActive(_saleStaticModel->id)) {
        return;
    }
    _titleLabel->SetText(Localization::Get(_saleInfoStaticModel->title_key));
    _descriptionLabel->SetText(Localization::Get(_saleInfoStaticModel->description_key));
    _saleItemsContainer->SetData(_saleService->GetSaleItemsByInApp(*_inAppStaticModel), _inAppStaticModel);
    SetPrice();
    RefreshTimer();
}

void PremiumGeneratorShopWidgetMulti::OnPurchaseSuccess() {
    // Read before the base marks the sale as bought, so the loop below doesn't depend on the
    // card's records after that.
    const SaleItems items = _saleService->GetSaleItemsByInApp(*_inAppStaticModel);
    PremiumGeneratorShopWidgetBase::OnPurchaseSuccess();
    // Each booster is notified once, whatever its quantity: a pack with 3 of one booster makes one
    // call.
    for (const auto& [item, quantity] : items) {
        if (item->IsBooster()) {
            _draftBoosterSystem->GetBoosterControllerById(item->id)->OnBoosterPurchase();
        }
    }
    // Comes last, because it starts closing the menu that holds this card.
    OnPurchaseFinished(/*hideMenu=*/true);
}

} // namespace game
