/*
 * Declares the entry point for the pirates minigame's gameplay bindings.
 */
#pragma once

#include "game/Game.h"

namespace game::minigames {

struct PiratesGameplayModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game::minigames
