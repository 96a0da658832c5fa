#pragma once

#include "game/Game.h"

namespace game {

/// Binds the customer support.
struct HelpshiftCoreInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
