/*
 * Describes the looks of orders to the type system and finds an order type's look by searching the
 * list from the front.
 */
#include "game/features/orders/ui/OrdersUISettings.h"

#include "engine/render/sprites/Sprite.h"

namespace game {

DESCRIBE(OrderMenuUISettings) {
    FIELDS(orderType, characterBackground, dialogColor);
}

DESCRIBE(OrdersUISettings) {
    FIELDS(orderMenuUISettings);
}

Ref<OrderMenuUISettings> OrdersUISettings::GetMenuSettings(eOrderType orderType) const {
    return orderMenuUISettings.FindOrDefault([&](const auto& entry) { return entry->orderType == orderType; });
}

} // namespace game
