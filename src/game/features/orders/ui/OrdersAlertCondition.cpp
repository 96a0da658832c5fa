#include "game/features/orders/ui/OrdersAlertCondition.h"

#include "game/features/orders/IOrderSystem.h"

namespace game {

DESCRIBE(OrdersAlertCondition) {
    INJECT(_orderSystem);
}

bool OrdersAlertCondition::ShouldBadgeBeVisible() {
    const Ref<IOrderSlotController> order = _orderSystem->GetOrderInProgressController();
    return order && order->IsFinished();
}

} // namespace game
