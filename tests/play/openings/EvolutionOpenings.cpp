/*
 * Shows the menus for evolving a park and for reaching or finishing an island. They open on the
 * park as it stands, except for the variant on sale, which first changes the market's statistic
 * and money.
 */
#include "game/features/evolution/ui/FinishIslandRewardMenu.h"
#include "game/features/evolution/ui/IncrementalEvolutionMenu.h"
#include "game/features/evolution/ui/NewIslandMenu.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "support/MenuOpenings.h"

namespace game {
namespace {

// Sets the statistic directly instead of levelling a ride up to it.
void MeetFirstRideGoals() {
    support::ParkService<MarketSystem>().SetStatistic("REACHLEVEL_SHOOTING_GALLERY", 1000);
}

MENU_OPENING(IncrementalEvolutionMenu,
             [](GalvoraUISystem& ui) { ui.ShowMenu(ui.GetMenu<IncrementalEvolutionMenu>()); });
MENU_OPENING(IncrementalEvolutionMenuOnSale, [](GalvoraUISystem& ui) {
    MeetFirstRideGoals();
    // The money is in the model before the menu opens, so the menu already finds it there.
    support::ParkService<MarketSystem>().CurrentIslandModel()->money = 1e9;
    ui.ShowMenu(ui.GetMenu<IncrementalEvolutionMenu>());
});
MENU_OPENING(ParkWelcomeMenu, [](GalvoraUISystem& ui) { ui.ShowParkWelcomeMenu({}); });
MENU_OPENING(PrestigeWelcomeMenu, [](GalvoraUISystem& ui) { ui.ShowPrestigeWelcomeMenu({}); });
MENU_OPENING(NewIslandMenu, [](GalvoraUISystem& ui) { ui.ShowMenu(ui.GetMenu<NewIslandMenu>()); });
MENU_OPENING(FinishIslandRewardMenu, FinishIslandRewardMenu::Open);

} // namespace
} // namespace game
