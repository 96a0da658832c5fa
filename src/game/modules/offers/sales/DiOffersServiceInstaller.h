/*
 * Declares the entry point that binds the offers service.
 */
#pragma once

#include "game/Game.h"

namespace game::modules {

struct DiOffersServiceInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game::modules
