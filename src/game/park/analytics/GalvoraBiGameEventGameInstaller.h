#pragma once

#include "game/Game.h"

namespace game {

/// Has the park stamp every game event with the state of the player.
struct GalvoraBiGameEventGameInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
