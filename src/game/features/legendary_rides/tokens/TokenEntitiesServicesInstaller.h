#pragma once

#include "game/Game.h"

namespace game {

/// Binds these over the plain rows of the table.
struct TokenEntityServicesInstaller {
    static void InstallBindings(Container& container);
};

/// Binds these to the park, whose rows also have a kind.
struct TokenEntitiesServicesInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
