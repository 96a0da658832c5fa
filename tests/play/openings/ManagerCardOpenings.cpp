/*
 * Shows the manager list, the card of a single manager, the hire menus and the manager boxes. What
 * a card looks like depends on the manager's level and fragments, so the openings first bring
 * managers to a chosen stage and then show the menu. List openings name the tab they want, and
 * card openings pass the manager's id.
 */
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/PopupsSystem.h"
#include "support/MenuOpenings.h"

namespace game {
namespace {

MENU_OPENING(RideMenuWithManager, [](GalvoraUISystem& ui) {
    MarketSystem& market = support::ParkService<MarketSystem>();
    GeneratorModelBase& ride = *market.CurrentIslandModel()->GetShop(1);
    // Adds one level to whatever the ride has, before the menu reads it.
    market.TryToLevelUpGenerator(ride.id, true, true, 0, 1);
    support::ParkService<IGeneratorManagersSystem>().Find("MANAGER_FERRIS_WHEEL")->AddFragments(1);
    ui.ShowRideMenu(ride);
});

/// Gives a manager that many levels, and a few cards towards the next.
void Promote(const char* managerId, int level) {
    // The id must be one that the managers system knows, as the result is used at once.
    const auto manager = support::ParkService<IGeneratorManagersSystem>().Find(managerId);
    manager->AddFragments(3);
    // Level 0 skips the loop, leaving a new manager with cards but not hired; from level 0, a
    // target of 2 needs two level-ups. The loop ends only when the level is reached, so ask for
    // none that the manager cannot attain.
    while (manager->Model()->Level() < level) {
        manager->LevelUp();
    }
}

MENU_OPENING(ManagersNone, [](GalvoraUISystem& ui) { ui.ShowGeneratorManagersMenu(eGeneratorManagersSubMenu::LIST); });
// Puts three stages into one list: a manager at level 10, one at level 2, and one with cards only.
MENU_OPENING(ManagersHired, [](GalvoraUISystem& ui) {
    Promote("MANAGER_NATE_NUTS", 10);
    Promote("MANAGER_ROLLER_COASTER", 2);
    Promote("MANAGER_JUNGLE_RIDE", 0);
    ui.ShowGeneratorManagersMenu(eGeneratorManagersSubMenu::LIST);
});
MENU_OPENING(ManagersLegendary,
             [](GalvoraUISystem& ui) { ui.ShowGeneratorManagersMenu(eGeneratorManagersSubMenu::LEGENDARY); });
MENU_OPENING(ManagersEvent,
             [](GalvoraUISystem& ui) { ui.ShowGeneratorManagersMenu(eGeneratorManagersSubMenu::EVENT); });
MENU_OPENING(ManagerToHire, [](GalvoraUISystem& ui) {
    Promote("MANAGER_JUNGLE_RIDE", 0);
    ui.Popups->ShowGeneratorManagerInfoPopup("MANAGER_JUNGLE_RIDE");
});
MENU_OPENING(ManagerToPromote, [](GalvoraUISystem& ui) {
    Promote("MANAGER_ROLLER_COASTER", 2);
    ui.Popups->ShowGeneratorManagerInfoPopup("MANAGER_ROLLER_COASTER");
});
MENU_OPENING(ManagerOfAnotherIsland, [](GalvoraUISystem& ui) {
    Promote("MANAGER_LOG_FLUME", 0);
    ui.Popups->ShowGeneratorManagerInfoPopup("MANAGER_LOG_FLUME");
});
// Relies on 10 being this manager's last level. If the tables gain more levels, the number has to
// follow.
MENU_OPENING(ManagerAtTheTop, [](GalvoraUISystem& ui) {
    Promote("MANAGER_NATE_NUTS", 10);
    ui.Popups->ShowGeneratorManagerInfoPopup("MANAGER_NATE_NUTS");
});
MENU_OPENING(ManagerOfNoRide, [](GalvoraUISystem& ui) {
    Promote("MANAGER_MAXIMUS_JR", 0);
    ui.Popups->ShowGeneratorManagerInfoPopup("MANAGER_MAXIMUS_JR");
});
// Unlike the popup opening before it, this one reaches level 1, as the hire menu presents a
// manager who has just been hired.
MENU_OPENING(ManagerHiredForNoRide, [](GalvoraUISystem& ui) {
    Promote("MANAGER_MAXIMUS_JR", 1);
    ui.ShowGeneratorManagerHireMenu("MANAGER_MAXIMUS_JR");
});
// The request to level up brings up the menu by itself, so nothing is shown through the UI system.
MENU_OPENING(ManagerOfTheEventForGems, [](GalvoraUISystem&) {
    support::ParkService<IGeneratorManagersUIService>().LevelUpGeneratorManager("MANAGER_RINGMASTER");
});
MENU_OPENING(ManagerBoxOfTheEvent,
             [](GalvoraUISystem& ui) { ui.Popups->ShowManagersPackConfirmationPopup("EVENT_EXPERT_MANAGER_BOX"); });
// The flag chooses the event's boxes; ManagerBoxes passes false for the ordinary ones.
MENU_OPENING(ManagerBoxesOfTheEvent, [](GalvoraUISystem& ui) { ui.ShowBuyManagersPackMenu(true); });
MENU_OPENING(ManagerHired, [](GalvoraUISystem& ui) { ui.ShowGeneratorManagerHireMenu("MANAGER_ROLLER_COASTER"); });
MENU_OPENING(ManagerAutomates,
             [](GalvoraUISystem& ui) { ui.ShowGeneratorManagerAutomatizationMenu("MANAGER_ROLLER_COASTER"); });
MENU_OPENING(ManagerBoxes, [](GalvoraUISystem& ui) { ui.ShowBuyManagersPackMenu(false); });
MENU_OPENING(ManagerBox,
             [](GalvoraUISystem& ui) { ui.Popups->ShowManagersPackConfirmationPopup("EXPERT_MANAGER_BOX"); });

} // namespace
} // namespace game
