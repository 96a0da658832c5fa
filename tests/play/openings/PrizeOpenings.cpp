/*
 * Registers the opening of the menu for skipping a season pass level.
 */
#include "support/MenuOpenings.h"

namespace game {
namespace {

MENU_OPENING(SkipEventLevelMenu, [](GalvoraUISystem& ui) { ui.ShowSkipSeasonPassLevelMenu(); });

} // namespace
} // namespace game
