/*
 * Binds the weekday events into the container in three groups: the system with its leftovers and
 * server calls, the services behind their interfaces, and the use cases. The groups lean on each
 * other, since a controller takes the time provider, emitter and call factory by injection, so the
 * module installer puts all three into the same container.
 */
#include "game/features/weekday_events/IWeekdayEventsSystem.h"

#include "game/base/server/CallFactory.h"
#include "game/features/weekday_events/WeekdayEventCalls.h"
#include "game/features/weekday_events/WeekdayEventLeftovers.h"
#include "game/features/weekday_events/WeekdayEventScheduleStaticModel.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"
#include "game/features/weekday_events/WeekdayEventsAvailabilityService.h"
#include "game/features/weekday_events/WeekdayEventsComingService.h"
#include "game/features/weekday_events/WeekdayEventsEmitter.h"
#include "game/features/weekday_events/WeekdayEventsFactory.h"
#include "game/features/weekday_events/WeekdayEventsRepository.h"
#include "game/features/weekday_events/WeekdayEventsSystem.h"
#include "game/features/weekday_events/WeekdayEventsTimeProvider.h"
#include "game/features/weekday_events/WeekdayEventsUseCases.h"

namespace game {

// Leftovers are optional, so a record may come without them, while the events are a plain field.
DESCRIBE(WeekdayEventsSystemPersistentModel) {
    FIELDS(events);
    OPTIONAL_FIELDS(leftovers);
}

// The leftovers are bound as a concrete class, so whoever injects them names that class and not an
// interface.
struct WeekdayEventsDomainInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IWeekdayEventsSystem>().To<WeekdayEventsSystem>();
        container.Bind<WeekdayEventLeftovers>();
        // A call made through the call factory belongs in this list, as the claim that a
        // controller sends and the forced test run do.
        BindCalls<CallClaimWeekdayEventReward, CallForceTestWeekdayEvent, CallRefreshWeekdayEvents>(container);
    }
};

struct WeekdayEventsServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IWeekdayEventsRepository>().To<WeekdayEventsRepository>();
        container.Bind<IWeekdayEventsEmitter>().To<WeekdayEventsEmitter>();
        container.Bind<IWeekdayEventsAvailabilityService>().To<WeekdayEventsAvailabilityService>();
        container.Bind<IWeekdayEventsFactory>().To<WeekdayEventsFactory>();
        container.Bind<IWeekdayEventsTimeProvider>().To<WeekdayEventsTimeProvider>();
        container.Bind<IWeekdayEventsComingService>().To<WeekdayEventsComingService>();
    }
};

struct WeekdayEventsUseCasesInstaller {
    static void InstallBindings(Container& container) { container.Bind<WeekdayEventsUseCases>(); }
};

// Code that needs the weekday events installs this one and need not know the three groups.
void WeekdayEventsModuleInstaller::InstallBindings(Container& container) {
    container.Install<WeekdayEventsDomainInstaller>();
    container.Install<WeekdayEventsServicesInstaller>();
    container.Install<WeekdayEventsUseCasesInstaller>();
}

} // namespace game
