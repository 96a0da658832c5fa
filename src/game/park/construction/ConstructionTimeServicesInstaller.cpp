/*
 * Wires up the services that the construction rules and use cases depend on, each behind its
 * interface. Three are bound here, while the data provider and the events emitter go through
 * helpers, so this unit needs no include for those two.
 */
#include "game/park/construction/ConstructionTimeServicesInstaller.h"

#include "game/park/construction/ConstructionTimeLegacyMigrationService.h"
#include "game/park/construction/ConstructionTimePersistenceService.h"
#include "game/park/construction/ConstructionTimeStateService.h"

namespace game {

void ConstructionTimeServicesInstaller::InstallBindings(Container& container) {
    InstallDataProvider(container);
    container.Bind<IConstructionTimeStateService>().To<ConstructionTimeStateService>();
    InstallEventsEmitter(container);
    container.Bind<IConstructionTimeLegacyMigrationService>().To<ConstructionTimeLegacyMigrationService>();
    container.Bind<IConstructionTimePersistenceService>().To<ConstructionTimePersistenceService>();
}

} // namespace game
