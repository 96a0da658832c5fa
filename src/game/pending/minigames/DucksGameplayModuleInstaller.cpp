// Not built yet: the ducks minigame. Nothing is bound.

#include "game/features/minigames/ducks/DucksGameplayModuleInstaller.h"

namespace game {

void DucksGameplayModuleInstaller::InstallBindings(Container& container) {}

} // namespace game
