/*
 * Declares the entry point for pirates UI bindings, separate from gameplay.
 */
#pragma once

#include "game/Game.h"

namespace game::minigames {

struct PiratesUIModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game::minigames
