/*
 * Keeps asking for a menu, once a frame, until the stack holds it.
 */
#include "game/ui/menus/InsistOnMenu.h"

#include "game/ui/menus/Menu.h"
#include "game/ui/menus/UISystem.h"

namespace game {

namespace {

Routine ShowUntilTaken(Ref<UISystem> ui, Ref<Menu> menu) {
    ui->ShowMenu(*menu);
    // The stack itself is checked, because a call to ShowMenu may be refused.
    while (!ui->IsInStack(*menu)) {
        co_await NextFrame();
        ui->ShowMenu(*menu);
    }
}

} // namespace

void InsistOnMenu(UISystem& ui, Menu& menu) {
    StartRoutine(ui, ShowUntilTaken(ui, menu));
}

} // namespace game
