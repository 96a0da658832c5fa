/*
 * Registers the openings of the office manager, on its buildings or its stats tab, and of the
 * build office, stats and permanent upgrades menus, none of which sets up park state first.
 */
#include "game/park/ui/build_office/BuildOfficeMenu.h"
#include "support/MenuOpenings.h"

namespace game {
namespace {

MENU_OPENING(OfficeBuildings, [](GalvoraUISystem& ui) { ui.ShowOfficeManagerMenu(eOfficeManagerTab::Buildings); });
MENU_OPENING(OfficeStats, [](GalvoraUISystem& ui) { ui.ShowOfficeManagerMenu(eOfficeManagerTab::Stats); });
MENU_OPENING(BuildOfficeMenu, [](GalvoraUISystem& ui) { ui.ShowMenu(ui.GetMenu<BuildOfficeMenu>()); });
MENU_OPENING(StatsMenu, [](GalvoraUISystem& ui) { ui.ShowStatsMenu(); });
MENU_OPENING(PermanentResearchesMenu, [](GalvoraUISystem& ui) { ui.ShowPermanentUpgradesMenu(); });

} // namespace
} // namespace game
