#pragma once

#include "game/Game.h"

namespace game {

/// Binds in the park what the pachinko needs before its scene is there.
struct GalvoraPachinkoInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
