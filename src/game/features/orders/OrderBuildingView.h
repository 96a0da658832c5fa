#pragma once

#include "game/base/kernel/cameras/ZoomPoint.h"

namespace game {

class IOrderSystem;
class OrderStarVaultWidget;
class WorldNotificationAlert;

/// The building of the orders: shuttered until they begin, and then open, under its vault's gauge and two bubbles.
class OrderBuildingView : public Component {
public:
    static void Describe(Type<OrderBuildingView>& type);

    void Initialize();
    void Refresh();
    void Tick(float deltaTime);
    void Dispose();

    game::OrderStarVaultWidget& OrderStarVaultWidget() const;

    Ref<ZoomPoint> zoomPoint;

private:
    void RefreshAlerts();

    Inject<IOrderSystem> _orderSystem;
    Inject<Container> _diContainer;

    Ref<Node> _lvl0;
    Ref<Node> _lvl1;
    Ref<game::OrderStarVaultWidget> _orderStarVaultWidget;
    Ref<WorldNotificationAlert> _bubbleAlertClaimable;
    Ref<WorldNotificationAlert> _bubbleAlertStartable;
};

} // namespace game
