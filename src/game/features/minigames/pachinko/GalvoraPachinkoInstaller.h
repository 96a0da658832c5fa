#pragma once

#include "game/Game.h"

namespace game {

/// Binds the pachinko minigame.
struct GalvoraPachinkoInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
