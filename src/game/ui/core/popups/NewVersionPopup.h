#pragma once

#include "game/ui/core/menus/PopupMenu.h"

namespace game::ui {

/// Sends the player to the store, since the server no longer accepts this version.
class NewVersionPopup : public PopupMenu {
public:
    void SetVersion(const std::string& version);
};

} // namespace game::ui
