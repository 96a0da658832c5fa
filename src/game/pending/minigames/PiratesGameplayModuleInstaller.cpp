// Not built yet: the pirates minigame. Nothing is bound.

#include "game/features/minigames/pirates/PiratesGameplayModuleInstaller.h"

namespace game {

void PiratesGameplayModuleInstaller::InstallBindings(Container& container) {}

} // namespace game
