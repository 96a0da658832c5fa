/*
 * Ties the interfaces of the managers' services to their classes, so that injected fields can ask
 * for the interface alone.
 */
#include "game/features/managers/GeneratorManagersServiceInstaller.h"

#include "game/features/managers/GeneratorManagerBonusService.h"
#include "game/features/managers/GeneratorManagerControllerFactory.h"
#include "game/features/managers/GeneratorManagersRepository.h"

namespace game {

void GeneratorManagersServiceInstaller::InstallBindings(Container& container) {
    container.Bind<IGeneratorManagersRepository>().To<GeneratorManagersRepository>();
    // Goes through a function because the emitter's class cannot be seen from here.
    InstallEventsEmitter(container);
    container.Bind<IGeneratorManagerBonusService>().To<GeneratorManagerBonusService>();
    InstallViewPools(container);
    container.Bind<IGeneratorManagerControllerFactory>().To<GeneratorManagerControllerFactory>();
}

} // namespace game
