/*
 * Leaves the container untouched when the pirates gameplay is installed.
 */
#include "game/minigames/pirates/PiratesGameplayModuleInstaller.h"

namespace game::minigames {

void PiratesGameplayModuleInstaller::InstallBindings(Container& container) {}

} // namespace game::minigames
