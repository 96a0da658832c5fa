/*
 * Registers the opening that shows the orders menu with no setup.
 */
#include "support/MenuOpenings.h"

namespace game {
namespace {

MENU_OPENING(OrdersMenu, [](GalvoraUISystem& ui) { ui.ShowOrdersMenu(); });

} // namespace
} // namespace game
