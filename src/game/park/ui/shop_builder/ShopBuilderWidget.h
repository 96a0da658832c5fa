#pragma once

#include "game/park/ui/shop_builder/IShopBuilderWidgetUIModel.h"
#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

class IAnalyticsProvider;
class MarketSystem;

/// Hears what the player does on the cards of the office.
class IShopBuilderWidgetEventsListener : public virtual Object {
public:
    /// Only for a ride that has really been bought.
    virtual void OnShopBuilderPurchased(const std::string& shopId) = 0;
    virtual void OnShopBuilderOpenEvolutions(const std::string& shopId) = 0;
    virtual void OnShopBuilderStartConstructionRequested(const std::string& shopId) = 0;
    virtual void OnShopBuilderFinishConstructionWithGemsRequested(const std::string& shopId) = 0;
};

/// The card on which a ride is built.
class ShopBuilderWidget : public WidgetWithStates<IShopBuilderWidgetUIModel, IShopBuilderWidgetEventsListener> {
public:
    static void Describe(Type<ShopBuilderWidget>& type);

protected:
    void SetListenerInternal(const Ref<IShopBuilderWidgetEventsListener>& listener) override;
    void RefreshInternal() override { SetState(_model->State()); }

private:
    void OnPurchaseClicked(std::string shopId);
    void OnOpenEvolutionsClicked(std::string shopId);
    void OnStartConstructionClicked(std::string shopId);
    void OnFinishConstructionWithGemsClicked(std::string shopId);

    Inject<MarketSystem> _marketSystem;
    Inject<IAnalyticsProvider> _analytics;
};

/// The cards of the island's rides.
class ShopBuilderWidgetPool
    : public WidgetPool<ShopBuilderWidget, IShopBuilderWidgetUIModel, IShopBuilderWidgetEventsListener> {};

/// Reports the build of the jungle ride, once in the life of an installation. Other rides are not reported.
void ReportRideBuilt(IAnalyticsProvider& analytics, const std::string& shopId);

} // namespace game
