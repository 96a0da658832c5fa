/*
 * Registers eight UI model types for the orders' widgets and menu, and holds no logic of its own.
 */
#include "game/features/orders/ui/TestOrderUIModels.h"

namespace game {

REGISTER(TestOrderRewardWidgetUIModel);
REGISTER(TestOrderWidgetUIModel);
REGISTER(TestOrderStarsCapacityWidgetUIModel);
REGISTER(TestOrderPremiumBoosterWidgetUIModel);
REGISTER(TestOrdersCooldownWidgetUIModel);
REGISTER(TestOrdersMenuUIModel);
REGISTER(TestOrderStarVaultWidgetUIModel);
REGISTER(TestOrderStarPeopleWidgetUIModel);

} // namespace game
