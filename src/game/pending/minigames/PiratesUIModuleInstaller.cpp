// Not built yet: the menus of the pirates minigame. Nothing is bound.

#include "game/features/minigames/pirates/PiratesUIModuleInstaller.h"

namespace game {

void PiratesUIModuleInstaller::InstallBindings(Container& container) {}

} // namespace game
