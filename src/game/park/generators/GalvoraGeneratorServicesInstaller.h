#pragma once

#include "game/Game.h"

namespace game {

/// Binds what the buildings' models and controllers work with.
struct GalvoraGeneratorServicesInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
