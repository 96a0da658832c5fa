#pragma once

#include "game/Game.h"

namespace game {

/// Binds these to the park.
struct ConstructionTimeServicesInstaller {
    static void InstallBindings(Container& container);

private:
    // Each stands in the file of what it binds.
    static void InstallDataProvider(Container& container);
    static void InstallEventsEmitter(Container& container);
};

} // namespace game
