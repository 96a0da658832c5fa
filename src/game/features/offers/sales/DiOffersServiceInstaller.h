#pragma once

#include "game/Game.h"

namespace game {

/// Binds the rotation of offers and the one-shot sales.
struct DiOffersServiceInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
