#pragma once

#include "game/Game.h"

namespace game {

/// Binds the daily flags.
struct DailyFlagsModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
