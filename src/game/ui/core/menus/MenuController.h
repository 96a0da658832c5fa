#pragma once

#include "game/Game.h"

namespace game::ui {

class PopupMenu;

/// Keeps the current main menu, the history of those before it, and the queue of popups.
class MenuController : public Component {
public:
    /// Forgets the popups, the current menu and the history at once.
    void CloseAllNow();
    void CloseAllPopupsNow(const Ref<PopupMenu>& popupNotToClose);
};

} // namespace game::ui
