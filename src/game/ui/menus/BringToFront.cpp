/*
 * Opens a menu that is not visible, closes down to one that is covered, and does nothing for the
 * current one.
 */
#include "game/ui/menus/BringToFront.h"

#include "game/ui/GalvoraUISystem.h"

namespace game {

void BringToFront(GalvoraUISystem& ui, MarketMenu& menu, bool uncoversInstantly) {
    if (!menu.IsVisible()) {
        ui.ShowMenu(menu);
    } else if (ui.CurrentMenu() != &menu) {
        ui.CloseTo(menu, uncoversInstantly);
    }
}

} // namespace game
