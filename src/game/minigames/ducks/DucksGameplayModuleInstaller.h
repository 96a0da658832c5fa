#pragma once

#include "game/Game.h"

namespace game::minigames {

struct DucksGameplayModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game::minigames
