#pragma once

#include "game/Game.h"

namespace engine {
class Camera;
}

namespace game {

class BiGameEventUseCases;
class CameraMovementController;
class EvolutionAnimationController;
class FairySystem;
class GalvoraGameStaticModelProvider;
class GalvoraProgressGoalsAdapter;
class GalvoraUISystem;
class GameVideoEventsReceiver;
class IAnalyticsProvider;
class IConstructionTimeSystem;
class ICurrenciesSystem;
class IGachaponService;
class IMessageBus;
class INewQuestRotatingEventMenuService;
class IOrderSystem;
class IParkModesSystem;
class IProfitsWorldViewSystem;
class IResourcesCacheService;
class KernelSettings;
class MarketModel;
class MarketProductionSimulationModelList;
class MarketQuestSystem;
class MarketSystem;
class NoAdsSaleController;
class ParkSystems;
class RestartManager;
class RotatingEventsService;
class SaveModeConverter;
class SaveService;
class SaveSystem;
class ServerTimeController;
class TutorialSystem;
class WaitingService;

/// Buying an island sets both, for the arrival there to read and clear.
struct IslandArrivalFlags {
    bool SendIslandReachedEvent = false;
    bool ShowParkWelcome = false;
};

/// The heart of the park's scene. It loads the park from the save, ticks it once a frame, pays for the time away, and
/// tears it down and loads it again for an evolution or a journey. The orders of the systems are in `ParkSystems`.
class GameplaySystem : public Component {
public:
    static constexpr const char* MAIN_ISLAND_ID = "main";
    static constexpr const char* DEFAULT_EVENT_ISLAND_ID = "event";

    /// Set by a journey, so that the next start of the park does not count as a new session.
    static constexpr const char* SameSessionKey = "SAVE_SESSION";

    /// The seconds away from which the welcome back is shown rather than paid silently.
    static constexpr int MIN_TIME = 120;

    static void Describe(Type<GameplaySystem>& type);
    static IslandArrivalFlags& ArrivalFlags() { return PerRun<IslandArrivalFlags>(); }

    // Loading (GameplayLoading.cpp).

    /// Loads the park from the save, replacing every model. It returns at once, and calls back in a later frame.
    void Initialize(const Action<>& onComplete);
    void DisableSplashScreen();

    // Running (GameplaySystem.cpp).

    /// Gives the page of resources in the developers' overlay the park's services.
    void InjectDebugMenus();

    /// Holds the ticks and the tweens of the park's world. Routines run on.
    void Pause();
    void Resume();

    /// Holds them while a video plays, whoever pauses and resumes the park meanwhile.
    void SetIsVideoPlaying(bool isPlaying);
    void RefreshFairies();

    bool IsRunning() const { return _isRunning && !_isVideoPlaying; }
    bool IsInitialized() const { return _isInitialized; }
    bool IsChangingIsland() const { return _isChangingIsland; }
    /// From the moment that a journey is asked for, which may have to wait, until its end.
    bool IsTravelling() const { return _isChangingIsland || IsAskedToLeave(); }
    /// Until the welcome to the expanded park shows.
    bool IsEvolutionAnimationActive() const;
    bool IsGachaAnimationActive() const;
    bool UserHasPermanentNoAds() const;
    Ref<MarketModel> GetMarketModel() const;
    const Ref<GalvoraUISystem>& UiSystem() const { return _uiSystem; }
    const Ref<IMessageBus>& MessageBus() const { return _messageBus; }

    // The time away (GameplayOffline.cpp).

    /// Pays what the island has earned since it was left, through a menu if that was long ago, and removes the splash.
    void TryShowWelcomeBack(const Action<>& onComplete);
    void SimulateOffline();

    // Evolutions and journeys (GameplayTransitions.cpp). The frame notices by itself when one is due.

    void DisposeCurrentMarket();

    /// Reports the arrival on a newly bought island, once.
    void CheckSendIslandReachedEvent();

protected:
    void OnAppPause(bool isPaused) override;
    void OnDestroy() override;

private:
    static constexpr float HudShowSeconds = 0.2f;

    void OnUpdate() override;
    void OnLateUpdate() override;
    void HoldOrPlayTweens();
    bool IsAskedToLeave() const;

    /// Counts for how long it has said no, and covers the screen when that gets long.
    bool CanLeavePark();
    void TryStartTutorial();

    void StartLoading();
    void TryToLoad(const std::function<void()>& step);
    void RunAfterVisualDataLoad();
    void LeaveOrRepairEventIsland(MarketModel& model);
    void RepairEventIsland();
    void OnVisualDataLoadFinish();
    void SetCameraBounds();

    /// Leaves what the island has earned since the player left to be paid, and answers the seconds.
    int CountTimeAway();
    int GetCurrentIslandSaveTimestamp() const; ///< When the player left the island; 0 on the first visit.
    void TrySendWelcomeBackErrorEvents(int saveTimestamp, int serverTimestamp, int elapsed, double earned);
    void ShowWelcomeBackMenuAndFinishWhenClosed(double oldMoney, int elapsed, const Action<>& onComplete);
    void AddPendingWelcomeBackMoneyAndFinish(double earned, const Action<>& onFinish);

    void EvolveMarket();
    void PlayEvolutionAnimation();
    void OnChangeEvolutionVisuals();
    void SaveEvolvedIsland();
    void OnEvolutionAnimationFinished();
    void OnEvolutionWelcomeClosed();
    Routine GreetExpandedPark();
    void ChangeIsland();
    void StartChangeIslandProcess();
    void TravelToNewIsland();
    void OnKnownIslandLoaded();
    void OnIslandProcessFinished();
    void AllowHudPopups(bool isAllowed);

    Ref<Camera> _gameCamera;
    Ref<EvolutionAnimationController> _evolutionAnimationController;
    Ref<GameVideoEventsReceiver> _videoEventController;
    Action<> _onCompleteInit;
    bool _isRunning = false;
    bool _isVideoPlaying = false;
    bool _isInitialized = false;
    bool _isChangingIsland = false;
    bool _isEvolutionWelcomeDue = false;
    float _secondsHeldBack = 0; ///< For how long a journey or an evolution has had to wait.

    Inject<Container> _container;
    Inject<ParkSystems> _systems;
    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
    Inject<CameraMovementController> _cameraMovement;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<IMessageBus> _messageBus;
    Inject<SaveSystem> _saveSystem;
    Inject<SaveService> _saveService;
    Inject<SaveModeConverter> _saveModeConverter;
    Inject<ServerTimeController> _serverTime;
    Inject<KernelSettings> _kernelSettings;
    Inject<RestartManager> _restartManager;
    Inject<ICurrenciesSystem> _currencies;
    Inject<IProfitsWorldViewSystem> _profitsView;
    Inject<IParkModesSystem> _parkModes;
    Inject<GalvoraProgressGoalsAdapter> _progressGoals;
    Inject<IConstructionTimeSystem> _constructionTime;
    Inject<RotatingEventsService> _rotatingEvents;
    Inject<IOrderSystem> _orders;
    Inject<IGachaponService> _gachapon;
    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<MarketQuestSystem> _quests;
    Inject<BiGameEventUseCases> _biGameEvents;
    Inject<IResourcesCacheService> _resourcesCache;
    Inject<INewQuestRotatingEventMenuService> _newEventQuestsMenu;
    Inject<NoAdsSaleController> _noAdsSale;
    Inject<FairySystem> _fairies;
    Inject<WaitingService> _waitingService;
};

} // namespace game
