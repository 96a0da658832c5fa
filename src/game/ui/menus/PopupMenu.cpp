#include "game/ui/menus/PopupMenu.h"

#include "game/base/services/audio/AudioSystem.h"

namespace game {

REGISTER(PopupMenu);

void PopupMenu::PreHide() {
    MarketMenu::PreHide();
    _audioSystem->Play("ui_close_popup");
}

} // namespace game
