#pragma once

#include "game/Game.h"

namespace game {

/// Binds the visitors' bonuses and events, and what the investors share.
struct GalvoraPeopleServicesInstaller {
    static void InstallBindings(Container& container);
};

/// Binds the visitors' tiers.
struct PeopleTierInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
