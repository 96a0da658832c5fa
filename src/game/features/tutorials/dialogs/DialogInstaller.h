#pragma once

#include "game/Game.h"

namespace game {

/// Binds the characters' dialogs.
struct DialogInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
