/*
 * Shows the nick menu, which needs no preparation beforehand.
 */
#include "support/MenuOpenings.h"

namespace game {
namespace {

MENU_OPENING(NickMenu, [](GalvoraUISystem& ui) { ui.ShowNickMenu(); });

} // namespace
} // namespace game
