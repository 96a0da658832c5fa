#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

/// What an order pays.
enum class eOrderType { UNKNOWN, RESEARCH, FINANCE, PRESTIGE };
ENUM_NAMES(eOrderType, UNKNOWN, RESEARCH, FINANCE, PRESTIGE);

/// The look of one type of order.
class OrderMenuUISettings : public virtual Object {
public:
    static void Describe(Type<OrderMenuUISettings>& type);

    eOrderType orderType = eOrderType::UNKNOWN;
    Ref<Sprite> characterBackground;
    Color dialogColor;
};

/// The looks of the orders.
class OrdersUISettings : public virtual Object {
public:
    static void Describe(Type<OrdersUISettings>& type);

    /// The first match, or nothing.
    Ref<OrderMenuUISettings> GetMenuSettings(eOrderType orderType) const;

    Array<Ref<OrderMenuUISettings>> orderMenuUISettings;
};

} // namespace game
