#pragma once

#include "game/Game.h"

namespace game {

/// What the save keeps of the tickets' production. The tickets themselves are currencies.
class MinigamesTicketsPersistenceData : public virtual Object {
public:
    static void Describe(Type<MinigamesTicketsPersistenceData>& type);

    float timeElapsed = 0;
    int ticketsGeneratedToday = 0;
    int lastResetTimestamp = 0;
};

/// The arcade's general tickets, which come back with time, and each minigame's own, which they are turned into.
class IMinigamesTicketsService : public virtual Object {
public:
    /// Without settings, no ticket is ever produced.
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    /// All of the time away counts against today's cap.
    virtual void SimulateOffline(int seconds) = 0;
    virtual void Dispose() = 0;

    virtual double GeneralTicketsAmount() const = 0;
    virtual int GeneralTicketsMaxAmount() const = 0;
    virtual int InitialGeneralTickets() const = 0;
    virtual bool HasMaxTickets() const = 0;
    virtual double GetSpecificTicketsAmount(const std::string& minigameCostId) const = 0;

    // Spending more than there are does nothing.
    virtual void AddGeneralTickets(double amount) = 0;
    virtual void SpendGeneralTickets(double amount) = 0;
    virtual void AddSpecificTickets(const std::string& minigameCostId, double amount) = 0;
    virtual void SpendSpecificTickets(const std::string& minigameCostId, double amount) = 0;

    // The production. Times are seconds, and a day begins at midnight in UTC.
    virtual int NextTicketTime() const = 0;
    virtual float NextTicketProgress() const = 0;
    virtual int GenerationAmount() const = 0;
    virtual int MaxGenerationCap() const = 0;
    virtual bool HasGeneratedMax() const = 0;
    virtual int GetTimeUntilNextReset() const = 0;
    /// With the wait for tomorrow, once today's tickets have all come.
    virtual int GetRealNextTicketTime() const = 0;

    virtual Ref<MinigamesTicketsPersistenceData> GeneratePersistentData() const = 0;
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
