/*
 * Declares a static function that puts bindings into the given container, without needing an
 * instance.
 */
#pragma once

#include "game/Game.h"

namespace game::quests {

struct DialogInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game::quests
