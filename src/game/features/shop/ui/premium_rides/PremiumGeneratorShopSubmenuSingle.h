#pragma once

#include "game/features/offers/premium_rides/ui/PremiumGeneratorWidget.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/PooledWidgets.h"

namespace game {

class IPremiumGeneratorUIService;
class MarketGameStaticModel;
class MarketSystem;
class SaleService;
class SaleStaticModel;
class SceneObjectPool;

/// A card for each sale that it is given of a premium ride by itself.
class PremiumGeneratorShopSubmenuSingle : public BaseWidget {
public:
    static void Describe(Type<PremiumGeneratorShopSubmenuSingle>& type);

    void SetListener(const Ref<IPremiumGeneratorWidgetEventsListener>& listener) { _listener = listener; }

    /// Passes over a sale that holds no premium ride of this island.
    void AddSale(const Ref<SaleStaticModel>& sale);
    void ClearSales() { _singleSaleWidgets.ReturnAll(); }

protected:
    void DisposeInternal() override { ClearSales(); }
    void TickInternal(float deltaTime) override;

private:
    Inject<SceneObjectPool> _gameplayPool;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<MarketSystem> _marketSystem;
    Inject<SaleService> _saleService;
    Inject<IPremiumGeneratorUIService> _premiumGeneratorUIService;
    Ref<Node> _salesWidgetsParent;
    PooledWidgets<PremiumGeneratorWidget> _singleSaleWidgets;
    Weak<IPremiumGeneratorWidgetEventsListener> _listener;
};

} // namespace game
