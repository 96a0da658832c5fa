/*
 * Lets a badge show by asking the order system whether an order can be claimed.
 */
#include "game/features/orders/ui/OrdersAlertCondition.h"

#include "game/features/orders/IOrderSystem.h"

namespace game {

DESCRIBE(OrdersAlertCondition) {
    INJECT(_orderSystem);
}

bool OrdersAlertCondition::ShouldBadgeBeVisible() {
    return _orderSystem->HasOrderToClaim();
}

} // namespace game
