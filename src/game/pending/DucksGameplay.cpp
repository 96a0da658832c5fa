/*
 * Adds no bindings to the container that it is given.
 */
#include "game/minigames/ducks/DucksGameplayModuleInstaller.h"

namespace game::minigames {

void DucksGameplayModuleInstaller::InstallBindings(Container& container) {}

} // namespace game::minigames
