/*
 * Adds pooled cards for sales of a single premium ride and ticks those in use. A sale is tested
 * before a card is taken, so one that is passed over leaves no empty card behind.
 */
#include "game/features/shop/ui/premium_rides/PremiumGeneratorShopSubmenuSingle.h"

#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/offers/premium_rides/ui/PremiumGeneratorUIService.h"
#include "game/features/offers/sales/SaleService.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/shop/ui/premium_rides/PremiumGeneratorShopWidgetSingle.h"
#include "game/park/generators/controllers/GeneratorControllerPremium.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(PremiumGeneratorShopSubmenuSingle) {
    INJECT(_gameStaticModel, _marketSystem, _saleService, _premiumGeneratorUIService);
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    FIELDS(_salesWidgetsParent);
}

void PremiumGeneratorShopSubmenuSingle::AddSale(const Ref<SaleStaticModel>& sale) {
    if (!sale) {
        return;
    }
    // Needs a sale with at least one pack, whose id the tables know. Packs after the first aren't
    // looked at.
    const SaleItems items = _saleService->GetSaleItemsByInApp(*_gameStaticModel->GetInApp(sale->in_apps.First()));
    // The ride found serves only as a test; the card's model comes from the UI service by the
    // sale's id.
    if (PremiumGeneratorShopWidgetSingle::FindRide(*_marketSystem, items)) {
        auto& card = _singleSaleWidgets.Take(*_gameplayPool, "PremiumGeneratorWidget", *_salesWidgetsParent);
        // Set for each card as it is taken, so SetListener has to come before AddSale.
        card.SetListener(_listener);
        ShowModel(card, _premiumGeneratorUIService->GetPremiumGeneratorUIModel(sale->id));
    }
}

void PremiumGeneratorShopSubmenuSingle::TickInternal(float deltaTime) {
    for (const Ref<PremiumGeneratorWidget>& card : _singleSaleWidgets.All()) {
        card->Tick(deltaTime);
    }
}

} // namespace game
