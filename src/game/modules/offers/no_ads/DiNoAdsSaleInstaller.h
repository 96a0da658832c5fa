/*
 * Declares the entry point that binds the no-ads sale.
 */
#pragma once

#include "game/Game.h"

namespace game::modules {

struct DiNoAdsSaleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game::modules
