#pragma once

#include "game/Game.h"

namespace game {

/// Binds the offers of no ads, the quality seal and the general manager.
struct DiNoAdsSaleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
