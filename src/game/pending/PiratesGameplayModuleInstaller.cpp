// Not built yet: the pirates minigame. Nothing is bound.

#include "game/minigames/pirates/PiratesGameplayModuleInstaller.h"

namespace game::minigames {

void PiratesGameplayModuleInstaller::InstallBindings(Container& container) {}

} // namespace game::minigames
