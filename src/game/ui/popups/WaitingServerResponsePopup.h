#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace game {

/// Keeps the player's hands off while the server is asked. Only its caller closes it.
class WaitingServerResponsePopup : public PopupMenu {
public:
    void OnAndroidBackButtonClicked() override {}
};

} // namespace game
