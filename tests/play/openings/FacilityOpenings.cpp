#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "support/MenuOpenings.h"

namespace game {
namespace {

MarketSystem& Market() {
    return support::ParkService<MarketSystem>();
}

GeneratorModelBase& FirstRide() {
    return *Market().CurrentIslandModel()->GetShop(0);
}

void ShowRideAtLevel(GalvoraUISystem& ui, int level) {
    Market().TryToLevelUpGenerator(FirstRide().id, true, true, 0, level - FirstRide().Level());
    ui.ShowRideMenu(FirstRide());
}

int FirstMilestone() {
    return FirstRide().StaticModel()->construction_milestone_levels.First();
}

MENU_OPENING(RideMenu, [](GalvoraUISystem& ui) { ui.ShowRideMenu(FirstRide()); });
MENU_OPENING(RideMenuWithGemLevels, [](GalvoraUISystem& ui) { ShowRideAtLevel(ui, FirstMilestone() - 5); });
MENU_OPENING(RideMenuAtMilestone, [](GalvoraUISystem& ui) { ShowRideAtLevel(ui, FirstMilestone() - 1); });
MENU_OPENING(RideLevelsInfoMenu, [](GalvoraUISystem& ui) { ui.ShowRideLevelsInfoMenu(FirstRide().id); });
MENU_OPENING(EntryMenu, [](GalvoraUISystem& ui) { ui.ShowEntryMenu(); });
MENU_OPENING(EntryMenuWithMultipliers, [](GalvoraUISystem& ui) {
    Market().SetStatistic("REACH_EVOLUTION_MAIN", 1);
    ui.ShowEntryMenu();
});
MENU_OPENING(ParkingMenu, [](GalvoraUISystem& ui) { ui.ShowParkingMenu(*Market().parkingController()); });
MENU_OPENING(ToiletMenu, [](GalvoraUISystem& ui) { ui.ShowToiletMenu(); });
MENU_OPENING(GeneratorVaultInfoMenu, [](GalvoraUISystem& ui) { ui.ShowGeneratorVaultInfoMenu(); });

} // namespace
} // namespace game
