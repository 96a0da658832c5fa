/*
 * Declares the machine's working class, which joins static data, bonuses, the ticket balance and
 * spins behind IGachaponService. The elapsed time is the only state it holds itself.
 */
#pragma once

#include "game/features/gachapon/IGachaponService.h"

namespace game {

class GachaPrizesModel;
class IGachaponBonusService;
class IGachaponCurrencyService;
class IGachaponEventsEmitter;
class IGachaponSpinService;
class IGachaponStaticModel;
class IGachaponStaticModelsRepository;

/// Counts the time to the next tickets, and picks the spin to launch.
class GachaponService : public IGachaponService {
public:
    static void Describe(Type<GachaponService>& type);

    bool HasRewardsMultiplierBonus() const override;
    double RewardsMultiplierBonus() const override;

    int MaxGachaponTickets() const override;
    int GachaponTicketsGeneratedNext() const override;
    float TimeLeftTicketsGeneration() const override;

    // There is nothing to set up: the clock starts at 0 or comes from LoadPersistentData.
    void Initialize() override {}
    void Dispose() override {}
    void Tick(float deltaTime) override;

    int GetLaunchCost() const override;
    void LaunchSpin(const std::string& spinId = {}, const Action<bool>& onAnswer = {}) override;

    Ref<GachaponPersistentData> GeneratePersistentData() const override;
    void LoadPersistentData(const Ref<GachaponPersistentData>& record) override;

private:
    // Fetched from the repository on each use rather than kept.
    Ref<IGachaponStaticModel> StaticModel() const;
    // Seconds per batch, with the regeneration bonus applied.
    float GenerationInterval() const;
    // Tickets that still fit under the maximum with its bonus, never below 0.
    int RoomForTickets() const;
    void OnSuccess(const List<Ref<GachaPrizesModel>>& prizes);
    void OnFailed(int errorCode);

    Inject<IGachaponStaticModelsRepository> _repository;
    Inject<IGachaponBonusService> _bonusService;
    Inject<IGachaponCurrencyService> _currencyService;
    Inject<IGachaponSpinService> _spinService;
    Inject<IGachaponEventsEmitter> _eventsEmitter;
    // Seconds elapsed towards the next batch, not a point in time. Tick brings it back below the
    // interval after paying out, and it is what the save keeps.
    float _lastGenerationTime = 0;
};

} // namespace game
