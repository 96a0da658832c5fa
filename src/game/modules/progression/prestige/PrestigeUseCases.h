#pragma once

#include "game/Game.h"

namespace game::park {
class CarSystem;
class GalvoraGameStaticModelProvider;
class GameplaySystem;
class MarketSystem;
class PeopleSystem;
class UnitWalkSystem;
}

namespace game::events {
class FairySystem;
}

namespace game::kernel {
class IMessageBus;
}

namespace game::quests {
class TutorialSystem;
}

namespace game::server {
class BiGameEventUseCases;
class IslandSaveModel;
class SaveService;
class SaveSystem;
}

namespace game::ui {
class GalvoraUISystem;
}

namespace game::modules {

class IGeneratorManagersSystem;
class IPrestigeService;

/// What the prestige menus do.
class PrestigeUseCases : public virtual Object {
public:
    static void Describe(Type<PrestigeUseCases>& type);

    /// Turns what the island has earned into points, and starts it again with its evolution. It calls back when the
    /// park has begun to load, or at once when no prestige is possible.
    void ResetToIncreasePrestigePoints(const Action<>& onCompleted = {});

    bool CanPurchaseNextPrestigeBonus() const;
    void PurchaseNextPrestigeBonus(const Action<>& onSuccess, const Action<>& onFailed);

private:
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
};

} // namespace game::modules
