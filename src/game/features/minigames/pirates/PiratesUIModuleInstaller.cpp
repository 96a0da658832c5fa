#include "game/features/minigames/pirates/PiratesUIModuleInstaller.h"

#include "game/features/minigames/pirates/ui/PiratesUIService.h"

namespace game {

void PiratesUIModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IPiratesUIService>().To<PiratesUIService>();
}

} // namespace game
