// Not built yet: the ducks minigame. Nothing is bound.

#include "game/minigames/ducks/DucksGameplayModuleInstaller.h"

namespace game::minigames {

void DucksGameplayModuleInstaller::InstallBindings(Container& container) {}

} // namespace game::minigames
