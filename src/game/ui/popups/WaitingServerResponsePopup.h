#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace game {

/// Keeps the player's hands off while the server is asked. Only the `WaitingService` takes it away.
class WaitingServerResponsePopup : public PopupMenu {
public:
    bool CanClose() const override { return false; }
};

} // namespace game
