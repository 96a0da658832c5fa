// Not built yet: the orders' building in the park. It shows nothing.

#include "game/features/orders/OrderBuildingView.h"

namespace game {

REGISTER(OrderBuildingView);

void OrderBuildingView::Initialize() {}
void OrderBuildingView::Refresh() {}
void OrderBuildingView::Tick(float) {}
void OrderBuildingView::Dispose() {}

} // namespace game
