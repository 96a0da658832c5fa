/*
 * Shows the menus of rides, entry, parking, toilets and constructions. The helpers at the top find
 * the island's first ride and bring it to a wanted level through the market, so these menus show
 * real park data. Where the tables offer nothing suitable, preview models built by hand are put
 * into a submenu instead. Openings that depend on a level or a statistic change the market first
 * and show the menu last.
 */
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/parking/ParkingMenu.h"
#include "game/park/ui/ride/RideMenu.h"
#include "game/park/ui/ride/RideUpgradesSubmenu.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "previews/park/ui/parking/ParkingPreviews.h"
#include "previews/park/ui/ride/RidePreviews.h"
#include "support/MenuOpenings.h"

namespace game {
namespace {

MarketSystem& Market() {
    return support::ParkService<MarketSystem>();
}

// The current island must have a shop 0. It is looked up on each call, so no reference is kept
// between openings.
GeneratorModelBase& FirstRide() {
    return *Market().CurrentIslandModel()->GetShop(0);
}

// The market takes a number of levels to add, not a target, hence the difference. With a first
// milestone at 25 and the ride at level 1, asking for 24 adds 23 levels.
void ShowRideAtLevel(GalvoraUISystem& ui, int level) {
    Market().TryToLevelUpGenerator(FirstRide().id, true, true, 0, level - FirstRide().Level());
    ui.ShowRideMenu(FirstRide());
}

// Taken from the ride's own table, so the openings near the milestone follow when the table
// changes.
int FirstMilestone() {
    return FirstRide().StaticModel()->construction_milestone_levels.First();
}

/// No table has a premium ride or a premium car so far.
Ref<IRideUpgradesSubmenuUIModel> PreviewPremiumRide() {
    const auto bonus = New<TestPremiumRideBonusWidgetUIModel>();
    bonus->bonusIcon = Sprite::Load("icon_ticket");
    bonus->bonusValueText = "+25%";
    bonus->bonusDesc = "Every ticket is worth more.";
    const auto ride = New<TestRideLevelInfoWidgetUIModel>();
    ride->state = IRideLevelInfoWidgetUIModel::eState::PREMIUM_RIDE;
    ride->levelIcon = Sprite::Load("icon_viking_boat");
    ride->levelName = "Viking Ship";
    ride->levelDesc = "Its bonuses reach the whole park.";
    // The same bonus is listed twice, so two entries show one shared model.
    ride->bonusModels = {bonus, bonus};
    const auto page = New<TestRideUpgradesSubmenuUIModel>();
    page->rideLevelInfo = ride;
    return page;
}

// Builds a page with two buses that differ only in their state, one unlocked and one locked, so
// both looks can be compared side by side.
Ref<IParkingVehiclesSubmenuUIModel> PreviewVehicles() {
    using eState = IPremiumVehicleWidgetUIModel::eState;
    const auto page = New<TestParkingVehiclesSubmenuUIModel>();
    page->isEventActive = true;
    for (const eState state : {eState::UNLOCKED, eState::LOCKED}) {
        const auto bus = New<TestPremiumVehicleWidgetUIModel>();
        bus->state = state;
        bus->name = "Minibus";
        bus->vehicleIcon = Sprite::Load("icon_bus");
        bus->level = 2;
        bus->visitors = 8;
        bus->isNew = true;
        page->premiumVehicles.Add(bus);
    }
    return page;
}

MENU_OPENING(RideMenu, [](GalvoraUISystem& ui) { ui.ShowRideMenu(FirstRide()); });
MENU_OPENING(RideMenuWithGemLevels, [](GalvoraUISystem& ui) { ShowRideAtLevel(ui, FirstMilestone() - 5); });
MENU_OPENING(RideMenuAtMilestone, [](GalvoraUISystem& ui) { ShowRideAtLevel(ui, FirstMilestone() - 1); });
MENU_OPENING(RideMenuPremium, [](GalvoraUISystem& ui) {
    ui.ShowRideMenu(FirstRide());
    // Follows the showing of a real ride, because the menu sets itself up for that ride and only
    // its upgrades page is to be replaced.
    ui.GetMenu<RideMenu>().UpgradesSubmenu().SetData(PreviewPremiumRide());
});
MENU_OPENING(RideLevelsInfoMenu, [](GalvoraUISystem& ui) { ui.ShowRideLevelsInfoMenu(FirstRide().id); });
MENU_OPENING(EntryMenu, [](GalvoraUISystem& ui) { ui.ShowEntryMenu(); });
MENU_OPENING(EntryMenuWithMultipliers, [](GalvoraUISystem& ui) {
    // This statistic is all that sets the opening apart from EntryMenu, so it has to be in place
    // before the menu is shown.
    Market().SetStatistic("REACH_EVOLUTION_MAIN", 1);
    ui.ShowEntryMenu();
});
MENU_OPENING(ParkingMenu, [](GalvoraUISystem& ui) { ui.ShowParkingMenu(*Market().parkingController()); });
MENU_OPENING(ParkingMenuVehicles, [](GalvoraUISystem& ui) {
    ParkingMenu& menu = ui.GetMenu<ParkingMenu>();
    menu.SetData(Market().parkingController()->GetId());
    // Offers the preview to each submenu, since the loop does not know which one takes vehicles.
    // Inactive pages are included because the vehicles page may not be the selected one yet.
    for (const Ref<ISubMenuView>& page : menu.GetNode().GetComponentsInChildren<ISubMenuView>(Inactive::Include)) {
        page->TrySetData(PreviewVehicles());
    }
    ui.ShowMenuInstantly(menu);
    // The page is chosen last, once the menu is shown and its data are set.
    menu.SelectSubmenu(ParkingMenu::eSubmenu::VEHICLES);
});
MENU_OPENING(ToiletMenu, [](GalvoraUISystem& ui) { ui.ShowToiletMenu(); });
MENU_OPENING(CompleteBuildingRidesMenu, [](GalvoraUISystem& ui) {
    support::Stage([] {
        // The order matters: the points and the level just below the milestone are there before
        // the construction is bought.
        support::ParkService<ICurrenciesSystem>().SetAmount("discovery_points", 100);
        Market().TryToLevelUpGenerator(FirstRide().id, true, true, 0, FirstMilestone() - 1 - FirstRide().Level());
        Market().TryToPurchaseStartConstruction(FirstRide().id);
        Engine::Current().Run(0.5f); // A construction closes all menus.
    });
    ui.ShowCompleteBuildingRidesMenu();
});
MENU_OPENING(GeneratorVaultInfoMenu, [](GalvoraUISystem& ui) { ui.ShowGeneratorVaultInfoMenu(); });

} // namespace
} // namespace game
