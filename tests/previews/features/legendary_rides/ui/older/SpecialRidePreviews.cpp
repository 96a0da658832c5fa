/*
 * Passes the preview models of the older ride menus to REGISTER, one line for each class the
 * header declares.
 */
#include "previews/features/legendary_rides/ui/older/SpecialRidePreviews.h"

namespace game {

REGISTER(TestBuildSpecialRideWidgetModel);
REGISTER(TestBuildSpecialRideMenuModel);
REGISTER(TestSpecialRideTokensMenuModel);
REGISTER(TestTokenRideInfoWidgetUIModel);
REGISTER(TestTokenRideBonusesInfoWidgetUIModel);
REGISTER(TestTokenRideInfoSubmenuUIModel);
REGISTER(TestTokenRideMenuUIModel);

} // namespace game
