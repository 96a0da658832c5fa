#pragma once

#include "game/Game.h"

namespace game {

/// Binds the ducks minigame.
struct DucksGameplayModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
