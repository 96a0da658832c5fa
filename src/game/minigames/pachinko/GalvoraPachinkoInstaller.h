/*
 * Declares the entry point that adds pachinko bindings to a container.
 */
#pragma once

#include "game/Game.h"

namespace game::minigames {

struct GalvoraPachinkoInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game::minigames
