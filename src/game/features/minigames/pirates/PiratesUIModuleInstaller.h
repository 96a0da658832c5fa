#pragma once

#include "game/Game.h"

namespace game {

/// Binds the panel of the pirates minigame.
struct PiratesUIModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
