#pragma once

#include "game/Game.h"

namespace game {

/// Binds what connects the currencies to the tables, the menus and the analytics.
struct CurrenciesServicesInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
