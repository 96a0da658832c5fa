/*
 * Shows the roulette and the daily prizes menu without preparing anything first.
 */
#include "game/ui/GalvoraUISystem.h"
#include "support/MenuOpenings.h"

namespace game {

MENU_OPENING(RouletteMenu, [](GalvoraUISystem& ui) { ui.ShowRouletteMenu(); });
MENU_OPENING(DailyPrizesMenu, [](GalvoraUISystem& ui) { ui.ShowDailyPrizesMenu(); });

} // namespace game
