#pragma once

#include "game/Game.h"

namespace game {

/// Binds these to the park.
struct ResearchesServicesInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
