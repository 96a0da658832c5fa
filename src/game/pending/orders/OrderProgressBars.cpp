// Not built yet: the bar of the orders' stars. It is empty.

#include "game/features/orders/ui/OrderProgressBars.h"

namespace game {

REGISTER(OrderStarsCapacityProgressBarWidget);

} // namespace game
