#pragma once

#include "game/Game.h"

namespace game {

/// Binds the rules of the pirates minigame.
struct PiratesGameplayModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
