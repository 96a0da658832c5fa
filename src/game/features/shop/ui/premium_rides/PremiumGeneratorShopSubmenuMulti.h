/*
 * Declares a submenu that shows bundles on pooled cards. The listener is set first, and then each
 * sale is added. ClearSales returns the cards before the next filling, or else new cards would
 * join the old ones.
 */
#pragma once

#include "game/features/shop/ui/premium_rides/PremiumGeneratorShopWidgetMulti.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/PooledWidgets.h"

namespace game {

class IPremiumGeneratorShopWidgetEventsListener;
class SaleStaticModel;
class SceneObjectPool;

/// A card for each bundle that it is given.
class PremiumGeneratorShopSubmenuMulti : public BaseWidget {
public:
    static void Describe(Type<PremiumGeneratorShopSubmenuMulti>& type);

    void SetData(const Ref<IPremiumGeneratorShopWidgetEventsListener>& listener) { _listener = listener; }
    void AddSale(const Ref<SaleStaticModel>& sale);
    void ClearSales() { _multiSaleWidgets.ReturnAll(); }

protected:
    // Returns the cards so that the pool can lend them again after the submenu is gone.
    void DisposeInternal() override { ClearSales(); }
    void TickInternal(float deltaTime) override;

private:
    Inject<SceneObjectPool> _gameplayPool;
    Ref<Node> _salesWidgetsParent;
    PooledWidgets<PremiumGeneratorShopWidgetMulti> _multiSaleWidgets;
    Weak<IPremiumGeneratorShopWidgetEventsListener> _listener;
};

} // namespace game
