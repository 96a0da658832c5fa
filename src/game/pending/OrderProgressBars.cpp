#include "game/ui/managers/orders/OrderProgressBars.h"

namespace game::ui {

REGISTER(OrderStarsCapacityProgressBarWidget);

} // namespace game::ui
