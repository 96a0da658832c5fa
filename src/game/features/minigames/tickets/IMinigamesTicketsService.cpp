/*
 * Wires up the minigames' tickets: it describes the fields of their saved record and binds the
 * service, the data provider and the events listener to their interfaces.
 */
#include "game/features/minigames/tickets/IMinigamesTicketsService.h"

#include "game/features/minigames/tickets/MinigamesTicketsDataProvider.h"
#include "game/features/minigames/tickets/MinigamesTicketsEventsListener.h"
#include "game/features/minigames/tickets/MinigamesTicketsService.h"
#include "game/features/minigames/tickets/MinigamesTicketsUseCases.h"

namespace game {

DESCRIBE(MinigamesTicketsPersistenceData) {
    FIELDS(timeElapsed, ticketsGeneratedToday, lastResetTimestamp);
}

void MinigamesTicketsModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IMinigamesTicketsService>().To<MinigamesTicketsService>();
    container.Bind<IMinigamesTicketsDataProvider>().To<MinigamesTicketsDataProvider>();
    container.Bind<IMinigamesTicketsEventsListener>().To<MinigamesTicketsEventsListener>();
    // Has no interface in front of it, so it is asked for by its own class.
    container.Bind<MinigamesTicketsUseCases>();
}

} // namespace game
