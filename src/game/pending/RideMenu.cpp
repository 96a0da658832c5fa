/*
 * The ride's id is always empty, and the managers' upgrade animation does not play.
 */
#include "game/ui/facilities/ride/RideMenu.h"

#include "game/ui/facilities/ride/RideUpgradesSubmenu.h"

namespace game::ui {

std::string RideMenu::RideId() const {
    return {};
}

void RideUpgradesSubmenu::PlayManagerUpgradeAnimation() {}

} // namespace game::ui
