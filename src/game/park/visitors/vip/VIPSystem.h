#pragma once

#include "game/Game.h"

namespace game {

class CallFactory;
class CarVIPController;
class GalvoraUISystem;
class IAssertionSystem;
class IBonusesSystem;
class InvestorVehicle;
class IResearchesSystem;
class MarketGameStaticModel;
class MarketSystem;
class MoneyVanStaticModel;
class NoAdsItemsService;
class NoAdsSaleController;
class PeopleModel;
class PeopleVIPController;
class PremiumResearchSystem;
class SceneObjectPool;
class TutorialSystem;
class VideoAdSystem;
class VIPHelicopter;
class VIPRewards;

/// Now and then flies in an investor, who offers money or gems for a video. Other systems measure their own rewards by
/// its money formula.
class VIPSystem : public virtual Object {
public:
    static constexpr int HelicopterPassengerId = -1;

    static void Describe(Type<VIPSystem>& type);

    void Init();
    void Tick(float deltaTime);

    // The helicopter.

    bool IsVIPZoneAvailable() const { return !_currentHelicopter; }

    /// Whether the next investor is due, however it may travel.
    bool CanSpawnVIPCar() const;
    void CreateHelicopter();
    const Ref<VIPHelicopter>& CurrentHelicopter() const { return _currentHelicopter; }
    double GetCurrentHelicopterMoneyReward(bool fromVideo) const;
    float NoVideoDivisor() const;

    void ClaimHelicopterReward(bool fromVideo);
    void ClaimClientReward(const Ref<PeopleVIPController>& person, bool fromVideo, const Action<bool>& onFinished = {});
    void MakeHelicopterLeave();
    void DestroyHelicopter();

    /// Pays once, and only when the reward is known. The vehicle leaves when it has paid; if the server does not hand
    /// over the gems, the player is told and the offer stands.
    void ClaimReward(InvestorVehicle& vehicle, bool fromVideo);

    // Money. A multiplier counts seconds of the island's production.

    double CalculateMoneyReward(float multiplier) const;
    /// What is left of a reward when its video is not watched.
    double MoneyWithoutVideo(double reward) const;
    float GetMiddleVipMoneyMultiplier() const;
    /// Without the boosts that run for a while, so that it can be promised.
    double GetMiddleVipMoneyReward() const;
    float GetMiddleVipMoneyDelay() const;

    // Investors, by visitor id.

    /// Also draws its reward, and the wait for the next one.
    Ref<PeopleVIPController> CreatePerson(int id);
    bool IsVIPPerson(int id) const { return _people.Contains(id); }
    Ref<PeopleVIPController> FindPerson(int id) const { return _people.GetOr(id); }
    void ExitMarket(int id);
    void RemovePerson(int id);

    // Their cars, by car id.

    Ref<CarVIPController> CreateCar(int id);
    bool IsVIPCar(int id) const { return _cars.Contains(id); }
    Ref<CarVIPController> FindCar(int id) const { return _cars.GetOr(id); }
    void ForceParkVIPCars();
    void RemoveCar(int id);

    // In seconds.
    float ElapsedTimeSinceLastVIPSpawn = 0;
    float InitialVIPSpawnDelay = 0;
    float NextVIPSpawnDelay = 0;

    int newestVIPClientId = 0;
    int newestVIPCarId = 0;

private:
    const MoneyVanStaticModel& Template() const;
    float GetSpawnDelayReduction() const;
    double MoneyRewardFrom(double money) const;
    void RequestGemsReward(const Ref<PeopleModel>& person, int tier);

    /// Without gems it is money.
    void SetGemsReward(PeopleModel& person, int tier, int gems);
    void SetMoneyReward(PeopleModel& person, int tier);
    void ClaimMoney(double amount, bool fromVideo);
    void ClaimGems(int gems, const Action<bool>& onFinished);

    Inject<Container> _container;
    Inject<SceneObjectPool> _gameplayPool;
    Inject<MarketSystem> _marketSystem;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<CallFactory> _callFactory;
    Inject<VideoAdSystem> _videoAdSystem;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<IAssertionSystem> _assertionSystem;
    Inject<IBonusesSystem> _bonusesSystem;
    Inject<IResearchesSystem> _researchesSystem;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<NoAdsSaleController> _noAdsSaleController;
    Inject<NoAdsItemsService> _noAdsItemsService;
    Inject<VIPRewards> _rewards;

    Ref<VIPHelicopter> _currentHelicopter;
    Map<int, Ref<PeopleVIPController>> _people;
    Map<int, Ref<CarVIPController>> _cars;
};

} // namespace game
