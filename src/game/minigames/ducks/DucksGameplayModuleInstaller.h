#pragma once

#include "game/Game.h"

namespace game::minigames {

/// Binds the ducks minigame.
struct DucksGameplayModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game::minigames
