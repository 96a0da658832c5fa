// Not built yet: the minigames' tickets. Their record is handed back as it was loaded.

#include "game/features/minigames/tickets/IMinigamesTicketsService.h"

namespace game {

namespace {

// Holds the tickets' record and nothing else: neither Tick() nor SimulateOffline() generates
// tickets, so time played or spent away doesn't alter it.
class PendingMinigamesTicketsService : public IMinigamesTicketsService {
public:
    void Initialize() override {}
    void Tick(float deltaTime) override {}
    void SimulateOffline(int seconds) override {}
    void Dispose() override {}
    // Relies on LoadPersistentData() having run, as the service never creates a record itself.
    Ref<MinigamesTicketsPersistenceData> GeneratePersistentData() override { return _record.Get(); }
    void LoadPersistentData(const Ref<MinigamesTicketsPersistenceData>& record) override { _record.Keep(record); }

private:
    KeptRecord<MinigamesTicketsPersistenceData> _record;
};

// Ignores ticket events. It shares nothing with the service above, so OnTicketsAdded(id, 2) leaves
// the kept record as it was.
class PendingMinigamesTicketsEventsListener : public IMinigamesTicketsEventsListener {
public:
    void OnTicketsAdded(const std::string& ticketId, double amount) override {}
    void OnTicketsSpent(const std::string& ticketId, double amount) override {}
};

} // namespace

REGISTER(MinigamesTicketsPersistenceData);

void MinigamesTicketsModuleInstaller::InstallBindings(Container& container) {
    // The service and the listener are separate classes behind separate interfaces, so each needs
    // its own binding.
    container.Bind<IMinigamesTicketsService>().To<PendingMinigamesTicketsService>();
    container.Bind<IMinigamesTicketsEventsListener>().To<PendingMinigamesTicketsEventsListener>();
}

} // namespace game
