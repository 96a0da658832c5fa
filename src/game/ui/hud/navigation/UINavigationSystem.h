#pragma once

#include "game/Game.h"

namespace game::ui {

/// Leads the player to what a quest asks for.
class UINavigationSystem : public Component {
public:
    void Initialize();
    void Dispose();
};

} // namespace game::ui
