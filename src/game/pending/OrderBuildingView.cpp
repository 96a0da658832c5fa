#include "game/modules/progression/orders/OrderBuildingView.h"

namespace game::modules {

REGISTER(OrderBuildingView);

void OrderBuildingView::Refresh() {}

} // namespace game::modules
