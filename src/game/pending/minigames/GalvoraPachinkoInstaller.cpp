// Not built yet: the pachinko minigame. Nothing is bound.

#include "game/features/minigames/pachinko/GalvoraPachinkoInstaller.h"

namespace game {

void GalvoraPachinkoInstaller::InstallBindings(Container& container) {}

} // namespace game
