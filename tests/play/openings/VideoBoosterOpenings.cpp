/*
 * Registers openings for the three popups that offer a booster for a video, for buses, for rides
 * through the shops booster, and for entrances through the checkouts booster.
 */
#include "support/MenuOpenings.h"

namespace game {
namespace {

MENU_OPENING(BusBoosterPopup, [](GalvoraUISystem& ui) { ui.Popups->ShowWatchVideoForBusBoosterPopup(); });
MENU_OPENING(RidesBoosterPopup, [](GalvoraUISystem& ui) { ui.Popups->ShowWatchVideoForShopsBoosterPopup(); });
MENU_OPENING(EntrancesBoosterPopup, [](GalvoraUISystem& ui) { ui.Popups->ShowWatchVideoForCheckoutsBoosterPopup(); });

} // namespace
} // namespace game
