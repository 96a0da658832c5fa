/*
 * Declares the entry point that binds the draft boosters' services.
 */
#pragma once

#include "game/Game.h"

namespace game {

struct DraftBoosterInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
