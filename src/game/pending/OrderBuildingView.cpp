// Not built yet: the orders' building in the park. It shows nothing.

#include "game/modules/progression/orders/OrderBuildingView.h"

namespace game::modules {

REGISTER(OrderBuildingView);

void OrderBuildingView::Initialize() {}
void OrderBuildingView::Refresh() {}
void OrderBuildingView::Tick(float) {}
void OrderBuildingView::Dispose() {}

} // namespace game::modules
