/*
 * Registers the visitor services with the container in two separate groups, so that each can be
 * installed without the other. Most are bound behind an interface, which is the type that users
 * must ask for.
 */
#include "game/park/visitors/people/PeopleServicesInstallers.h"

#include "game/park/visitors/people/ManagerEventPeopleService.h"
#include "game/park/visitors/people/PeopleBonusesService.h"
#include "game/park/visitors/people/PeopleEventsEmitter.h"
#include "game/park/visitors/people/PeopleTierService.h"
#include "game/park/visitors/people/PeopleTierStaticModelService.h"
#include "game/park/visitors/vip/VIPRewards.h"

namespace game {

void GalvoraPeopleServicesInstaller::InstallBindings(Container& container) {
    container.Bind<IPeopleBonusesServiceFactory>().To<PeopleBonusesServiceFactory>();
    container.Bind<IManagerEventPeopleService>().To<ManagerEventPeopleService>();
    container.Bind<IPeopleEventsEmitter>().To<PeopleEventsEmitter>();
    // Bound without an interface, so it is requested by its own type.
    container.Bind<VIPRewards>();
}

void PeopleTierInstaller::InstallBindings(Container& container) {
    container.Bind<IPeopleTierStaticModelService>().To<PeopleTierStaticModelService>();
    container.Bind<PeopleTierService>();
}

} // namespace game
