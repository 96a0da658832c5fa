/*
 * Binds the pirates' UI service to its interface, through an installer that stays local to this
 * source, so other code sees just the one entry point.
 */
#include "game/features/minigames/pirates/PiratesUIModuleInstaller.h"

#include "game/features/minigames/pirates/ui/PiratesUIService.h"

namespace game {

namespace {

struct UIServicesInstaller {
    static void InstallBindings(Container& container) { container.Bind<IPiratesUIService>().To<PiratesUIService>(); }
};

} // namespace

void PiratesUIModuleInstaller::InstallBindings(Container& container) {
    container.Install<UIServicesInstaller>();
}

} // namespace game
