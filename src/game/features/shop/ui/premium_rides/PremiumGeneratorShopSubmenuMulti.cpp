/*
 * Takes a pooled card for each sale added and passes ticks on to the cards in use.
 */
#include "game/features/shop/ui/premium_rides/PremiumGeneratorShopSubmenuMulti.h"

#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/shop/ui/premium_rides/PremiumGeneratorShopWidgetBase.h"

namespace game {

DESCRIBE(PremiumGeneratorShopSubmenuMulti) {
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    FIELDS(_salesWidgetsParent);
}

void PremiumGeneratorShopSubmenuMulti::AddSale(const Ref<SaleStaticModel>& sale) {
    if (sale) {
        // The listener is handed over here, so SetData has to come before AddSale; setting another
        // later doesn't reach cards already taken.
        _multiSaleWidgets.Take(*_gameplayPool, "PremiumGeneratorShopWidgetMulti", *_salesWidgetsParent)
            .SetData(sale, _listener);
    }
}

void PremiumGeneratorShopSubmenuMulti::TickInternal(float deltaTime) {
    for (const Ref<PremiumGeneratorShopWidgetMulti>& card : _multiSaleWidgets.All()) {
        card->Tick(deltaTime);
    }
}

} // namespace game
