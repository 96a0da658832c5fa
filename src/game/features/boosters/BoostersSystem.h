#pragma once

#include "engine/scene/Scene.h"
#include "game/features/boosters/BoosterStaticModel.h"

namespace game {

class CheckoutsBoosterSystem;
class GalvoraGameStaticModelProvider;
class IAnalyticsProvider;
class IBooster;
class IBusBoosterSystem;
class InventoryService;
class IProgressGoalsExtraDataSystem;
class IVideoService;
class IX2BoosterSystem;
class MarketAnalytics;
class MarketGameStaticModel;
class MarketSystem;
class NoAdsSaleController;
class SaveSystem;
class ShopsBoosterSystem;
class TutorialSystem;

/// The offers that appear on the HUD for a video: a bus, faster rides, faster entrances and doubled income. Each waits,
/// can be offered, is offered for a while, and is taken or dismissed. An unknown type answers nothing and does nothing.
class BoostersSystem : public virtual Object {
public:
    static void Describe(Type<BoostersSystem>& type);

    void Init();
    void Tick(float deltaTime);
    void Dispose();

    // An offer, in the order of its life.
    bool CanMakeBoosterAvailable(BoosterType type) const;
    void MakeBoosterAvailable(BoosterType type);
    bool IsBoosterAvailable(BoosterType type) const;
    /// Keeps an offer that the player is looking at until it is taken or dismissed.
    void HoldBooster(BoosterType type);
    /// Needs no video while there are free uses.
    void WatchVideoForBooster(BoosterType type);
    void ClaimBoosterReward(BoosterType type);
    void DismissBooster(BoosterType type);

    // What is on offer. Only a bus has a price in gems or a number of visitors.
    Ref<BoosterStaticModel> GetBoosterStaticModel(BoosterType type) const;
    int GetBoosterPremiumPrice(BoosterType type) const;
    int CalculateRandomRewardAmount(BoosterType type) const;

    // The seconds left of faster rides or entrances.
    float GetRemainingTime(BoosterType type) const;
    bool IsBoosterActive(BoosterType type) const { return GetRemainingTime(type) > 0; }

    // The first few of each type are free.
    bool HasFreeBooster(BoosterType type) const { return FreeBoostersLeft(type) > 0; }
    int FreeBoostersLeft(BoosterType type) const { return FreeBoosterTotal(type) - BoostersWatched(type); }
    int FreeBoosterTotal(BoosterType type) const;
    int BoostersWatched(BoosterType type) const;

    // Boosters in the inventory.
    int GetConsumableBoosterAmount(const std::string& boosterId) const;
    void ConsumeBooster(const std::string& boosterId, const Action<>& onSuccess = {});
    /// Takes the offer with the booster of the inventory that has just been bought for it.
    void ConsumeOfferedBooster(BoosterType type);

private:
    Ref<IBooster> Find(BoosterType type) const;
    void ApplyBooster(const std::string& boosterId);

    Inject<IBusBoosterSystem> _busBoosterSystem;
    Inject<ShopsBoosterSystem> _shopsBoosterSystem;
    Inject<CheckoutsBoosterSystem> _checkoutsBoosterSystem;
    Inject<IX2BoosterSystem> _x2BoosterSystem;

    Inject<MarketSystem> _marketSystem;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<IVideoService> _videoService;
    Inject<NoAdsSaleController> _noAdsSaleController;
    Inject<InventoryService> _inventoryService;
    Inject<SaveSystem> _saveSystem;
    Inject<MarketAnalytics> _marketAnalytics;
    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraData;
};

/// Binds the boosters.
class BoostersInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;
};

} // namespace game
