// Not built yet: the menus of the pirates minigame. Nothing is bound.

#include "game/minigames/pirates/PiratesUIModuleInstaller.h"

namespace game::minigames {

void PiratesUIModuleInstaller::InstallBindings(Container& container) {}

} // namespace game::minigames
