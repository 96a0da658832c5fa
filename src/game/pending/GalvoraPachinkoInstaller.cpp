// Not built yet: the pachinko minigame. Nothing is bound.

#include "game/minigames/pachinko/GalvoraPachinkoInstaller.h"

namespace game::minigames {

void GalvoraPachinkoInstaller::InstallBindings(Container& container) {}

} // namespace game::minigames
