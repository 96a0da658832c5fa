/*
 * Registers in one container the bindings from the generators' interfaces to the classes that
 * serve them, so that other code can ask for the interfaces alone.
 */
#include "game/park/generators/GalvoraGeneratorServicesInstaller.h"

#include "game/park/generators/bonuses/GeneratorBonusesService.h"
#include "game/park/generators/construction/GeneratorConstructionTimeSubController.h"
#include "game/park/generators/events/GeneratorEventsEmitter.h"
#include "game/park/generators/events/GeneratorTokenEventListener.h"
#include "game/park/generators/manager/GeneratorManagerSubController.h"
#include "game/park/generators/model/GeneratorLockedService.h"
#include "game/park/generators/vault/GeneratorVaultEventsEmitter.h"
#include "game/park/generators/vault/GeneratorVaultSubController.h"
#include "game/park/generators/vault/GeneratorVaultUseCases.h"

namespace game {

void GalvoraGeneratorServicesInstaller::InstallBindings(Container& container) {
    container.Install<GeneratorModelServicesInstaller>();
    // A factory is bound instead of the service itself, because a bonuses service is built around
    // one ride's provider, which is known only when Create is called.
    container.Bind<IGeneratorBonusesServiceFactory>().To<GeneratorBonusesServiceFactory>();
    container.Bind<IGeneratorTokenEventListener>().To<GeneratorTokenEventListener>();
    container.Bind<IGeneratorManagerSubControllerFactory>().To<GeneratorManagerSubControllerFactory>();
    container.Bind<IGeneratorVaultFactory>().To<GeneratorVaultFactory>();
    container.Bind<IGeneratorConstructionTimeFactory>().To<GeneratorConstructionTimeFactory>();
    container.Bind<IGeneratorEventsEmitter>().To<GeneratorEventsEmitter>();
    container.Bind<IGeneratorVaultEventsEmitter>().To<GeneratorVaultEventsEmitter>();
    // Bound without an interface, so it is asked for by its own class.
    container.Bind<GeneratorVaultUseCases>();
}

} // namespace game
