#pragma once

#include "game/ui/core/menus/PopupMenu.h"

namespace game::data {
class IGameStaticModel;
}

namespace game::ui {

/// Says why the login has failed.
class LoginErrorPopup : public PopupMenu {
public:
    void SetGameData(const Ref<IGameStaticModel>& gameData);
    void SetData(int errorCode);
};

} // namespace game::ui
