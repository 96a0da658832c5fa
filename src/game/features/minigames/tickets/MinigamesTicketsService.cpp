/*
 * Produces general tickets over time, up to a held maximum and a daily cap, and keeps the balances
 * in the currencies system. Initialize must run first, since the limits and the period are read
 * from _settings. Tick advances the timer while the game runs, and SimulateOffline catches up on
 * time away in one step. Both work on _timeElapsed and _ticketsGeneratedToday, which are saved
 * together with the time of the last reset.
 */
#include "game/features/minigames/tickets/MinigamesTicketsService.h"

#include "game/base/kernel/time/TimeUtils.h"
#include "game/base/server/ServerTimeController.h"
#include "game/features/minigames/MinigamesConstants.h"
#include "game/features/minigames/tickets/MinigameTicketsGameStaticModel.h"
#include "game/features/minigames/tickets/MinigamesTicketsDataProvider.h"
#include "game/park/common/GlobalConstants.h"
#include "game/park/currencies/ICurrenciesSystem.h"

namespace game {
namespace {

constexpr const char* Context = GlobalConstants::MINIGAMES_CONTEXT;

} // namespace

DESCRIBE(MinigamesTicketsService) {
    INJECT(_dataProvider, _currenciesSystem, _serverTime);
}

void MinigamesTicketsService::Initialize() {
    _settings = _dataProvider->GetStaticModel("DEFAULT");
    // Missing settings are replaced by a default-built record, so the other methods can use
    // _settings without a null check.
    if (!_settings) {
        _settings = New<MinigameTicketsStaticModel>(New<MinigameTicketsGameStaticModel>());
    }
}

void MinigamesTicketsService::Tick(float deltaTime) {
    // The timer stands still at either limit and keeps its value, so once there is room again the
    // old wait goes on.
    if (!HasMaxTickets() && !HasGeneratedMax()) {
        Produce(deltaTime);
    }
    CheckDailyReset();
}

void MinigamesTicketsService::SimulateOffline(int seconds) {
    if (_lastResetTimestamp == 0) {
        return; // A new player has not been away.
    }
    // Runs before the room is worked out, so that a day that has passed frees the daily cap first.
    CheckDailyReset();
    const int period = _settings->NewTicketTime();
    if (seconds <= 0 || period <= 0 || HasMaxTickets()) {
        return;
    }
    const double elapsed = static_cast<double>(_timeElapsed) + seconds;
    // With a period of 600, 100 already elapsed and 1300 seconds away, 1400 seconds make 2
    // tickets; if 4 of 5 are held and the cap has space, room is 1 and 1 is added.
    const int room = std::min(ToInt(GeneralTicketsMaxAmount() - GeneralTicketsAmount()),
                              MaxGenerationCap() - _ticketsGeneratedToday);
    if (const int tickets = std::min(ToInt(elapsed / period), room); tickets > 0) {
        _ticketsGeneratedToday += tickets;
        AddGeneralTickets(tickets);
    }
    // The remainder carries over: 1400 leaves 200 towards the next ticket, even when room has cut
    // the number short.
    _timeElapsed = static_cast<float>(std::fmod(elapsed, period));
}

double MinigamesTicketsService::GeneralTicketsAmount() const {
    return GetSpecificTicketsAmount(MinigamesConstants::GeneralTickets);
}

int MinigamesTicketsService::GeneralTicketsMaxAmount() const {
    return _settings->MaxTickets();
}

int MinigamesTicketsService::InitialGeneralTickets() const {
    return _settings->InitialTickets();
}

bool MinigamesTicketsService::HasMaxTickets() const {
    return GeneralTicketsAmount() >= GeneralTicketsMaxAmount();
}

double MinigamesTicketsService::GetSpecificTicketsAmount(const std::string& minigameCostId) const {
    return _currenciesSystem->GetAmount(minigameCostId);
}

void MinigamesTicketsService::AddGeneralTickets(double amount) {
    AddSpecificTickets(MinigamesConstants::GeneralTickets, amount);
}

void MinigamesTicketsService::SpendGeneralTickets(double amount) {
    SpendSpecificTickets(MinigamesConstants::GeneralTickets, amount);
}

void MinigamesTicketsService::AddSpecificTickets(const std::string& minigameCostId, double amount) {
    _currenciesSystem->Add(minigameCostId, amount, {Context, "TICKET_ADDED"});
}

void MinigamesTicketsService::SpendSpecificTickets(const std::string& minigameCostId, double amount) {
    // A price above the balance is dropped without a report, so callers that need to know must
    // compare first.
    if (amount <= GetSpecificTicketsAmount(minigameCostId)) {
        _currenciesSystem->Subtract(minigameCostId, amount, {Context, "TICKET_SPENT"});
    }
}

int MinigamesTicketsService::NextTicketTime() const {
    return ToInt(static_cast<float>(_settings->NewTicketTime()) - _timeElapsed);
}

float MinigamesTicketsService::NextTicketProgress() const {
    return _timeElapsed / static_cast<float>(_settings->NewTicketTime());
}

int MinigamesTicketsService::GenerationAmount() const {
    return _settings->GenerationAmount();
}

int MinigamesTicketsService::MaxGenerationCap() const {
    return _settings->MaxGenerationCap();
}

bool MinigamesTicketsService::HasGeneratedMax() const {
    return _ticketsGeneratedToday >= MaxGenerationCap();
}

int MinigamesTicketsService::GetTimeUntilNextReset() const {
    // Counts from the day after the last reset, not from today, so a reset overdue by several days
    // gives 0, which CheckDailyReset takes as due.
    const int nextDay = TimeUtils::ConvertDayToTimestamp(TimeUtils::ConvertToDayTimestamp(_lastResetTimestamp) + 1);
    return std::max(nextDay - _serverTime->Time(), 0);
}

int MinigamesTicketsService::GetRealNextTicketTime() const {
    // With 400 seconds left on the timer and 3600 to the reset, the answer is 4000 once the cap is
    // reached, because the timer is stopped until then.
    return NextTicketTime() + (HasGeneratedMax() ? GetTimeUntilNextReset() : 0);
}

Ref<MinigamesTicketsPersistenceData> MinigamesTicketsService::GeneratePersistentData() const {
    const auto record = New<MinigamesTicketsPersistenceData>();
    record->timeElapsed = _timeElapsed;
    record->ticketsGeneratedToday = _ticketsGeneratedToday;
    record->lastResetTimestamp = _lastResetTimestamp;
    return record;
}

void MinigamesTicketsService::LoadPersistentData(const Ref<MinigamesTicketsPersistenceData>& record) {
    if (record) {
        _timeElapsed = record->timeElapsed;
        _ticketsGeneratedToday = record->ticketsGeneratedToday;
        _lastResetTimestamp = record->lastResetTimestamp;
    }
}

void MinigamesTicketsService::Produce(float deltaTime) {
    // The ticket comes on the tick after the timer has reached the period, and the timer then
    // starts again from 0.
    if (_timeElapsed < static_cast<float>(_settings->NewTicketTime())) {
        _timeElapsed += deltaTime;
        return;
    }
    _timeElapsed = 0;
    ++_ticketsGeneratedToday;
    _currenciesSystem->Add(MinigamesConstants::GeneralTickets, 1, {Context, "TICKET_GENERATED"});
}

void MinigamesTicketsService::CheckDailyReset() {
    if (GetTimeUntilNextReset() == 0) {
        _ticketsGeneratedToday = 0;
        _lastResetTimestamp = _serverTime->Time();
    }
}

} // namespace game
