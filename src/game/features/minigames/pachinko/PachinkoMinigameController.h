#pragma once

#include "game/features/minigames/BaseMinigameController.h"
#include "game/features/minigames/IMinigameController.h"
#include "game/park/currencies/CurrencyAmount.h"

namespace game {

class GemSpendingService;
class IBallController;
class ICurrenciesSystem;
class IMinigamesEventsListener;
class IMinigamesPointsService;
class Kernel;
class MinigamesTicketsUseCases;
class PachinkoGameView;
class PachinkoMinigameModel;

/// What the save keeps of the pachinko: its board, and the level that is being played on it.
class PachinkoPersistentData : public MinigamePersistentData {
public:
    static void Describe(Type<PachinkoPersistentData>& type);

    int PointsInPlay() const override { return points + pointsInTheAir; }

    int points = 0;
    bool isPowerupActive = false;

    /// Of the balls that were still falling. They count if the event ends with that; otherwise their tickets come back.
    int pointsInTheAir = 0;
    int ticketsInTheAir = 0;
};

class IPachinkoMinigameControllerPowerupEventsListener : public virtual Object {
public:
    virtual void OnPowerupActivated() = 0;
    virtual void OnPowerupDeactivated() = 0;
};

class IPachinkoMinigameControllerPauseEventsListener : public virtual Object {
public:
    virtual void OnPachinkoPaused() = 0;
    virtual void OnPachinkoResumed() = 0;
};

/// Balls are dropped for tickets, gather points from the pegs and have them multiplied by the slot that they end in.
/// It is played in a scene of its own, beside the park's.
class PachinkoMinigameController : public BaseMinigameController {
public:
    using PowerupListener = IPachinkoMinigameControllerPowerupEventsListener;
    using PauseListener = IPachinkoMinigameControllerPauseEventsListener;
    static constexpr const char* SceneName = "PachinkoTest";

    static void Describe(Type<PachinkoMinigameController>& type);

    class Settings : public virtual Object {
    public:
        static void Describe(Type<Settings>& type);

        Array<int> initialMultipliers;
        // By slot. A multiplier is rounded down before it counts, and 0 is a bomb.
        Array<float> defaultRewards{1, 2, 3, 2, 1};
        Array<float> powerupRewards{0.8f, 2.5f, 5, 2.5f, 0.8f};
        std::string powerupCurrencyId = CurrencyIds::Gems;
    };

    explicit PachinkoMinigameController(const Ref<PachinkoMinigameModel>& model);

    const PachinkoMinigameModel& PachinkoModel() const;
    Ref<IMinigameView> View() const override;

    void Initialize() override;
    void Dispose() override;
    Routine LoadGame(int difficulty) override;
    Routine LoadLevel(int difficultyIndex) override;
    void PreUnloadGame() override;
    /// The balls that are still falling end with the scene, and give their tickets back.
    Routine UnloadGame() override;

    // Drops.
    /// General tickets are not converted here.
    void TryPayment(const Action<>& onPaySuccess, const Action<>& onPayFail);
    bool HasBalls() const;
    /// A player without tries is paid what his balls have won, and then offered more.
    void TryReloadBalls();
    /// Unless forced, it is refused during the power-up.
    void SetInitialMultiplier(int index, bool force);

    // Points.
    void AddBall(IBallController& ball);
    void RemoveBallAndAddPoints(IBallController& ball);
    int GetCurrentPoints() const;
    /// The multiplier of a slot; 0 beyond the table.
    float GetRewardForIndex(int index) const;
    void AdvanceRound() {}
    void LevelCompletedProcess(bool victory) override;

    /// Richer slots, until a prize ends a level in which a ball has fallen with them. A second request while the first
    /// is being paid is ignored.
    void TryActivatePowerup(const Action<>& onSuccess, const Action<>& onFail) override;
    int GetPowerupCost() const override;
    void PauseMinigame() override;
    void ResumeMinigame() override;

    void AddPowerupListener(PowerupListener& listener);
    void RemovePowerupListener(PowerupListener& listener);
    void AddPauseListener(PauseListener& listener);
    void RemovePauseListener(PauseListener& listener);

    void LoadPersistentData(const Ref<MinigamePersistentData>& data) override;
    Ref<MinigamePersistentData> GeneratePersistentData() const override;

private:
    std::string Currency() const;
    int PriceOfDrop() const;
    void TakeBackFromTheAir(PachinkoPersistentData& record);
    Routine SceneChange();

    Inject<Settings> _settings;
    Inject<Kernel> _kernel;
    Inject<IMinigamesPointsService> _pointsService;
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<GemSpendingService> _gemSpending;
    Inject<IMinigamesEventsListener> _eventsListener;
    Inject<MinigamesTicketsUseCases> _ticketsUseCases;
    Inject<Container> _container;

    Ref<PachinkoMinigameModel> _model;
    Ref<PachinkoGameView> _gameView;
    Ref<PachinkoPersistentData> _lastLoadData;
    List<Weak<PowerupListener>> _powerupListeners;
    List<Weak<PauseListener>> _pauseListeners;
    bool _loadingScene = false; ///< Or unloading it.
    bool _sceneLoaded = false;
};

} // namespace game
