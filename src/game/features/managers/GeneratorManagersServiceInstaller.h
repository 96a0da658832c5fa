#pragma once

#include "game/Game.h"

namespace game {

/// Binds these to the park.
struct GeneratorManagersServiceInstaller {
    static void InstallBindings(Container& container);

private:
    // Each stands in the file of what it binds.
    static void InstallEventsEmitter(Container& container);
    static void InstallViewPools(Container& container);
};

} // namespace game
