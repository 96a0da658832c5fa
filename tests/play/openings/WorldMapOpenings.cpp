/*
 * Registers the opening that shows the world map for "MAIN_0".
 */
#include "game/ui/GalvoraUISystem.h"
#include "support/MenuOpenings.h"

namespace game {

MENU_OPENING(WorldMapMenu, [](GalvoraUISystem& ui) { ui.ShowWorldMapMenu("MAIN_0"); });

} // namespace game
