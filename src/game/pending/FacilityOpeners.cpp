/*
 * The openers of these menus do nothing, and the selected tab is ignored.
 */
#include "game/ui/core/GalvoraUISystem.h"

namespace game::ui {

void GalvoraUISystem::ShowOfficeManagerMenu(eOfficeManagerTab tabSelected) {}

void GalvoraUISystem::ShowStatsMenu() {}

void GalvoraUISystem::ShowPermanentUpgradesMenu() {}

} // namespace game::ui
