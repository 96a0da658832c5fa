#pragma once

#include "game/Game.h"

namespace game {

/// Binds the season sales' system to whatever game provides its `IGameSeasonSale...` interfaces.
struct SeasonSaleCoreInstaller {
    static void InstallBindings(Container& container);
};

/// Binds the season sales, and the park's side of them.
struct GalvoraSeasonSaleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
