#pragma once

#include "game/Game.h"

namespace game::ui {

/// A screen of the game's interface.
class Menu : public Component {
public:
    /// Prepares the menu; a second call does nothing.
    void Initialize();
    void Show();
    void HideInstantly();
    void GainFocus();
};

} // namespace game::ui
