#pragma once

#include "game/ui/badges/AlertIndicator.h"

namespace game {

class IOrderSystem;

/// The order in progress has been finished.
class OrdersAlertCondition : public Component, public IBadgeConditional {
public:
    static void Describe(Type<OrdersAlertCondition>& type);

    bool ShouldBadgeBeVisible() override;
    int GetAlertAmount() override { return 1; }

private:
    Inject<IOrderSystem> _orderSystem;
};

} // namespace game
