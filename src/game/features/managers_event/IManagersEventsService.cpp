/*
 * Tells the container which class stands behind each interface of the managers events.
 * ManagersEventsModuleInstaller is the entry point and runs the three local installers, which
 * split the bindings into the main service, its helpers and the use cases.
 */
#include "game/features/managers_event/IManagersEventsService.h"

#include "game/features/managers_event/ManagerEventProgressFxUseCases.h"
#include "game/features/managers_event/ManagersEventStaticModel.h"
#include "game/features/managers_event/ManagersEventsAvailabilityService.h"
#include "game/features/managers_event/ManagersEventsPointsService.h"
#include "game/features/managers_event/ManagersEventsRepository.h"
#include "game/features/managers_event/ManagersEventsService.h"
#include "game/features/weekday_events/WeekdayEventController.h"

namespace game {

namespace {

struct ManagersEventsDomainInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IManagersEventsService>().To<ManagersEventsService>();
    }
};

// ManagersEventsService has these three injected, so it can't be resolved without them.
struct ManagersEventsServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IManagersEventsRepository>().To<ManagersEventsRepository>();
        container.Bind<IManagersEventsAvailabilityService>().To<ManagersEventsAvailabilityService>();
        container.Bind<IManagersEventsPointsService>().To<ManagersEventsPointsService>();
    }
};

struct ManagersEventsUseCasesInstaller {
    // Bound without an interface, so users ask for the class itself.
    static void InstallBindings(Container& container) { container.Bind<ManagerEventProgressFxUseCases>(); }
};

} // namespace

// A new binding belongs in one of these installers; a new installer takes effect only once it is
// listed here.
void ManagersEventsModuleInstaller::InstallBindings(Container& container) {
    container.Install<ManagersEventsDomainInstaller>();
    container.Install<ManagersEventsServicesInstaller>();
    container.Install<ManagersEventsUseCasesInstaller>();
}

} // namespace game
