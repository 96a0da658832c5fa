// Not built yet: the bar of the orders' stars. It is empty.

#include "game/ui/managers/orders/OrderProgressBars.h"

namespace game::ui {

REGISTER(OrderStarsCapacityProgressBarWidget);

} // namespace game::ui
