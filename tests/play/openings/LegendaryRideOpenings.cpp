/*
 * Shows the legendary ride menus and the stellar prestige menus. Those with a method on the UI
 * system go through it; the others are fetched by type and shown directly. One ride id serves all
 * openings that need a ride.
 */
#include "game/features/legendary_rides/ui/older/BuildSpecialRideMenu.h"
#include "game/features/legendary_rides/ui/older/SpecialRideLevelsInfoPopup.h"
#include "game/features/legendary_rides/ui/older/SpecialRideLockedPopup.h"
#include "game/features/prestige/ui/StellarPrestigeMenu.h"
#include "support/MenuOpenings.h"

namespace game {

namespace {

constexpr const char* Ride = "STAR_CAROUSEL";

// Works for any popup whose SetData takes a string. Each instance has the signature of an opening,
// so it is registered without a lambda. The ride is set before the popup is shown.
template <class Popup>
void OpenPopup(GalvoraUISystem& ui) {
    Popup& popup = ui.GetMenu<Popup>();
    popup.SetData(std::string(Ride));
    ui.Popups->ShowPopup(popup);
}

MENU_OPENING(LegendaryOffice, [](GalvoraUISystem& ui) { ui.ShowBuildSpecialRideMenu("TOKEN_1"); });
MENU_OPENING(LegendaryInfo, [](GalvoraUISystem& ui) { ui.ShowSpecialRideInfoMenu(Ride); });
MENU_OPENING(LegendarySwap, [](GalvoraUISystem& ui) { ui.ShowLegendaryRideSwapMenu(Ride); });
MENU_OPENING(LegendaryTokens, [](GalvoraUISystem& ui) { ui.ShowSpecialRideTokensMenu(Ride, 0); });
MENU_OPENING(LegendaryChoice, [](GalvoraUISystem& ui) { ui.ShowMenu(ui.GetMenu<BuildSpecialRideMenu>()); });
MENU_OPENING(LegendaryLocked, OpenPopup<SpecialRideLockedPopup>);
MENU_OPENING(LegendaryLevels, OpenPopup<SpecialRideLevelsInfoPopup>);

MENU_OPENING(Stellar, [](GalvoraUISystem& ui) { ui.ShowStellarPrestigeMenu(); });
// Fetched by type, so this menu opens whatever ShowStellarPrestigeMenu chooses to show.
MENU_OPENING(StellarOlder, [](GalvoraUISystem& ui) { ui.ShowMenu(ui.GetMenu<StellarPrestigeMenu>()); });
MENU_OPENING(StellarConfirmation, [](GalvoraUISystem& ui) { ui.ShowStellarPrestigeConfirmationMenu({}); });

} // namespace

} // namespace game
