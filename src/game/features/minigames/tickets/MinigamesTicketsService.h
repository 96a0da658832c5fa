/*
 * Declares a service for general tickets that come back with time and specific ones that are added
 * and spent on request. Balances are read from the currencies system. The class itself holds the
 * settings, the timer, the daily count and the time of the last reset.
 */
#pragma once

#include "game/features/minigames/tickets/IMinigamesTicketsService.h"

namespace game {

class ICurrenciesSystem;
class IMinigameTicketsStaticModel;
class IMinigamesTicketsDataProvider;
class ServerTimeController;

class MinigamesTicketsService : public IMinigamesTicketsService {
public:
    static void Describe(Type<MinigamesTicketsService>& type);

    void Initialize() override;
    void Tick(float deltaTime) override;
    // Expects the saved state to be loaded, since a last reset of 0 makes it return at once.
    void SimulateOffline(int seconds) override;
    void Dispose() override {}

    double GeneralTicketsAmount() const override;
    int GeneralTicketsMaxAmount() const override;
    int InitialGeneralTickets() const override;
    bool HasMaxTickets() const override;
    double GetSpecificTicketsAmount(const std::string& minigameCostId) const override;

    void AddGeneralTickets(double amount) override;
    void SpendGeneralTickets(double amount) override;
    void AddSpecificTickets(const std::string& minigameCostId, double amount) override;
    void SpendSpecificTickets(const std::string& minigameCostId, double amount) override;

    int NextTicketTime() const override;
    float NextTicketProgress() const override;
    int GenerationAmount() const override;
    int MaxGenerationCap() const override;
    bool HasGeneratedMax() const override;
    int GetTimeUntilNextReset() const override;
    int GetRealNextTicketTime() const override;

    Ref<MinigamesTicketsPersistenceData> GeneratePersistentData() const override;
    void LoadPersistentData(const Ref<MinigamesTicketsPersistenceData>& record) override;

private:
    void Produce(float deltaTime);
    void CheckDailyReset();

    Inject<IMinigamesTicketsDataProvider> _dataProvider;
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<ServerTimeController> _serverTime;
    // Set by Initialize and read without a null check afterwards.
    Ref<IMinigameTicketsStaticModel> _settings;
    // Seconds gathered towards the next ticket.
    float _timeElapsed = 0;
    // Counts tickets made by time, not those added on request; falls to 0 at the daily reset.
    int _ticketsGeneratedToday = 0;
    // Server time of the last reset, or 0 when there has been none yet.
    int _lastResetTimestamp = 0;
};

} // namespace game
