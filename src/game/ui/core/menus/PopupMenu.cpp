/*
 * Registers the popup menu and plays its closing sound as it starts to hide.
 */
#include "game/ui/core/menus/PopupMenu.h"

#include "game/services/audio/AudioSystem.h"

namespace game::ui {

REGISTER(PopupMenu);

void PopupMenu::PreHide() {
    MarketMenu::PreHide();
    _audioSystem->Play("ui_close_popup");
}

} // namespace game::ui
