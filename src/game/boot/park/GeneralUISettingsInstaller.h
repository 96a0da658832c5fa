#pragma once

#include "game/Game.h"

namespace game {

/// Binds the looks that several menus share, each from the settings file of its name.
struct GeneralUISettingsInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
