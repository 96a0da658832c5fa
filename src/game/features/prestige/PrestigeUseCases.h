#pragma once

#include "game/Game.h"

namespace game {

class BiGameEventUseCases;
class BoostersSystem;
class CarSystem;
class FairySystem;
class GalvoraGameStaticModelProvider;
class GalvoraUISystem;
class GameplaySystem;
class IGeneratorManagersSystem;
class IMessageBus;
class IPrestigeService;
class IslandSaveModel;
class MarketSystem;
class PeopleSystem;
class SaveService;
class SaveSystem;
class TutorialSystem;
class UnitWalkSystem;
class VIPSystem;
class WaitingService;

/// What the prestige menus do.
class PrestigeUseCases : public virtual Object {
public:
    static void Describe(Type<PrestigeUseCases>& type);

    /// Turns what the island has earned into points, and starts it again with its evolution, once no errand is under
    /// way. It calls back when the park has begun to load, or at once when no prestige is possible.
    void ResetToIncreasePrestigePoints(const Action<>& onCompleted = {});

    bool CanPurchaseNextPrestigeBonus() const;
    void PurchaseNextPrestigeBonus(const Action<>& onSuccess, const Action<>& onFailed);

private:
    Routine Reset(Action<> onCompleted);
    void ResetSave();
    void CollectPoints();
    void StopPark();
    Ref<IslandSaveModel> CreateRestartedIsland() const;
    void RestartPark();
    void OnParkRestarted();

    bool _isResetting = false;

    Inject<IPrestigeService> _prestigeService;
    Inject<IGeneratorManagersSystem> _managersSystem;
    Inject<GameplaySystem> _gameplaySystem;
    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
    Inject<UnitWalkSystem> _unitWalkSystem;
    Inject<CarSystem> _carSystem;
    Inject<PeopleSystem> _peopleSystem;
    Inject<FairySystem> _fairySystem;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<SaveService> _saveService;
    Inject<SaveSystem> _saveSystem;
    Inject<BiGameEventUseCases> _biGameEvents;
    Inject<IMessageBus> _messageBus;
    Inject<VIPSystem> _vipSystem;
    Inject<BoostersSystem> _boostersSystem;
    Inject<WaitingService> _waitingService;
};

} // namespace game
