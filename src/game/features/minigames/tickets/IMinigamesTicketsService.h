#pragma once

#include "game/pending/PendingRecord.h"

namespace game {

class MinigamesTicketsPersistenceData : public PendingRecord {};

/// The tickets that minigames are played with.
class IMinigamesTicketsService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void SimulateOffline(int seconds) = 0;
    virtual void Dispose() = 0;
    virtual Ref<MinigamesTicketsPersistenceData> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<MinigamesTicketsPersistenceData>& record) = 0;
};

/// Shows that the player has got or spent tickets.
class IMinigamesTicketsEventsListener : public virtual Object {
public:
    virtual void OnTicketsAdded(const std::string& ticketId, double amount) = 0;
    virtual void OnTicketsSpent(const std::string& ticketId, double amount) = 0;
};

/// Binds the minigames' tickets and their listener.
struct MinigamesTicketsModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
