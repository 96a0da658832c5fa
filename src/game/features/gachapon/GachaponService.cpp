/*
 * Runs the ticket clock and launches spins for a single machine. Each tick adds time, turns whole
 * intervals into tickets up to the maximum, and keeps the remainder. Limits and intervals are the
 * static values times the player's bonuses, worked out on use, so a new bonus applies at once.
 * Spin results go first to the caller and then to the events emitter.
 */
#include "game/features/gachapon/GachaponService.h"

#include "game/base/server/GachaPrizesModel.h"
#include "game/features/gachapon/GachaponBonusService.h"
#include "game/features/gachapon/GachaponCurrencyService.h"
#include "game/features/gachapon/GachaponEventsEmitter.h"
#include "game/features/gachapon/GachaponSpinService.h"
#include "game/features/gachapon/GachaponStaticModel.h"
#include "game/features/gachapon/GachaponStaticModelsRepository.h"

namespace game {

namespace {

constexpr const char* MachineId = "default";

} // namespace

DESCRIBE(GachaponService) {
    INJECT(_repository, _bonusService, _currencyService, _spinService, _eventsEmitter);
}

bool GachaponService::HasRewardsMultiplierBonus() const {
    // A multiplier of exactly 1 changes nothing and so does not count as a bonus.
    return RewardsMultiplierBonus() > 1;
}

double GachaponService::RewardsMultiplierBonus() const {
    return _bonusService->GetRewardMultiplierBonus();
}

int GachaponService::MaxGachaponTickets() const {
    const auto bonus = static_cast<float>(_bonusService->GetMaxGachaponTicketsBonus());
    // Rounded to a whole ticket: 10 tickets with a bonus of 1.5 make 15.
    return RoundToInt(static_cast<float>(StaticModel()->MaxGachaponTicketsAmount()) * bonus);
}

int GachaponService::GachaponTicketsGeneratedNext() const {
    // Near the maximum a batch shrinks: with 5 per batch and room for 2, the next one brings 2.
    return std::min(StaticModel()->GachaponTicketsAmountGenerated(), RoomForTickets());
}

float GachaponService::TimeLeftTicketsGeneration() const {
    return GenerationInterval() - _lastGenerationTime;
}

void GachaponService::Tick(float deltaTime) {
    // A full machine drops its progress, so the first ticket spent starts a whole new wait. This
    // return also keeps an unknown machine, with a maximum and an interval of 0, away from the
    // division below.
    if (RoomForTickets() == 0) {
        _lastGenerationTime = 0;
        return;
    }
    _lastGenerationTime += deltaTime;
    const float interval = GenerationInterval();
    if (_lastGenerationTime < interval) {
        return;
    }

    // A long delta can cover several batches. With 250 seconds gathered and an interval of 100,
    // two batches are paid out and 50 seconds remain.
    const double batches = std::floor(_lastGenerationTime / interval);
    const int amount = std::min(ToInt(batches * StaticModel()->GachaponTicketsAmountGenerated()), RoomForTickets());
    _currencyService->AddGachaponTickets(amount);
    // The tickets are added and the clock is trimmed before the event goes out, so listeners read
    // the new balance and the new time left.
    _lastGenerationTime = std::fmod(_lastGenerationTime, interval);
    _eventsEmitter->OnTicketsGenerated(amount);
}

int GachaponService::GetLaunchCost() const {
    return StaticModel()->Cost();
}

void GachaponService::LaunchSpin(const std::string& spinId, const Action<bool>& onAnswer) {
    const auto win = [this, onAnswer](const List<Ref<GachaPrizesModel>>& prizes) {
        // The caller settles first. GachaponUseCases spends the tickets and lifts its spin lock
        // here, so the menu already sees both when it hears of the prizes.
        onAnswer(true);
        OnSuccess(prizes);
    };
    const auto fail = [this, onAnswer](int errorCode) {
        onAnswer(false);
        OnFailed(errorCode);
    };
    // An empty id means the player's next spin, picked by the launches counted so far. A given id
    // is used as it is.
    const std::string spin = spinId.empty() ? StaticModel()->GetSpinId(_spinService->GetSpinsLaunched()) : spinId;
    _spinService->LaunchSpin(spin, {this, win}, {this, fail});
}

Ref<GachaponPersistentData> GachaponService::GeneratePersistentData() const {
    const auto record = New<GachaponPersistentData>();
    record->lastGenerationTime = _lastGenerationTime;
    return record;
}

void GachaponService::LoadPersistentData(const Ref<GachaponPersistentData>& record) {
    // Without a record the wait starts from the beginning.
    _lastGenerationTime = record ? record->lastGenerationTime : 0;
}

Ref<IGachaponStaticModel> GachaponService::StaticModel() const {
    return _repository->GetStaticModel(MachineId);
}

float GachaponService::GenerationInterval() const {
    const auto bonus = static_cast<float>(_bonusService->GetGachaponTicketRegenerationBonus());
    // The bonus multiplies the wait: 600 seconds with a bonus of 0.5 become 300.
    return StaticModel()->GachaponTicketsGenerationIntervalSeconds() * bonus;
}

int GachaponService::RoomForTickets() const {
    // The balance can exceed the maximum, for instance when a bonus falls away. The floor of 0
    // makes that count as full instead of as negative room.
    return std::max(MaxGachaponTickets() - _currencyService->GachaponTickets(), 0);
}

void GachaponService::OnSuccess(const List<Ref<GachaPrizesModel>>& prizes) {
    _eventsEmitter->OnSpinSucceed(prizes);
}

void GachaponService::OnFailed(int errorCode) {
    _eventsEmitter->OnSpinFailed(errorCode);
}

} // namespace game
