/*
 * Runs the park frame by frame and decides when it has to be left. OnUpdate ticks the systems,
 * then starts a journey or an evolution when one is due and nothing holds it back; clearing
 * _isInitialized stops the ticks until the next load has finished. Pausing and video playback are
 * two separate flags, which together decide whether the park runs, and the tweens of its world
 * follow them. The remaining methods answer questions about the park's state, turn app pauses into
 * messages and dispose of the systems at the end.
 */
#include "game/boot/park/GameplaySystem.h"

#include "engine/render/Camera.h"
#include "engine/tween/Tweens.h"
#include "game/base/kernel/bus/AppEvents.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/kernel/scenes/KernelSettings.h"
#include "game/base/server/Errand.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/boot/park/ParkSystems.h"
#include "game/boot/saves/SaveModeConverter.h"
#include "game/boot/saves/SaveService.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/developer_tools/pages/ResourcesDebugMenu.h"
#include "game/features/evolution/EvolutionAnimationController.h"
#include "game/features/gachapon/IGachaponService.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/props/FairySystem.h"
#include "game/features/rotating_events/ui/INewQuestRotatingEventMenuService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/videos/GameVideoEventsReceiver.h"
#include "game/park/construction/IConstructionTimeSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/MarketModel.h"
#include "game/park/modes/IParkModesSystem.h"
#include "game/park/presentation/IProfitsWorldViewSystem.h"
#include "game/park/progress_goals/GalvoraProgressGoalsAdapter.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

namespace {

// HoldOrPlayTweens reaches tweens by this id, so a tween that should stop with the park has to
// carry it.
constexpr const char* WorldTweensId = "Gameplay";
constexpr float SecondsBeforeCover = 1;

} // namespace

DESCRIBE(GameplaySystem) {
    FIELDS(_gameCamera);
    INJECT(_container, _systems, _marketSystem, _staticModelProvider, _cameraMovement, _uiSystem, _tutorialSystem,
           _messageBus, _saveSystem, _saveService, _saveModeConverter, _serverTime, _kernelSettings, _restartManager,
           _currencies, _profitsView, _parkModes, _progressGoals, _constructionTime, _rotatingEvents, _orders,
           _gachapon, _analyticsProvider, _quests, _biGameEvents, _resourcesCache, _newEventQuestsMenu, _noAdsSale,
           _fairies, _waitingService);
}

void GameplaySystem::OnUpdate() {
    if (!IsRunning() || !_isInitialized || _restartManager->IsDoingRestart) {
        return;
    }
    _systems->Tick(Time::DeltaTime());

    const bool isLeaving = IsAskedToLeave();
    // CanLeavePark has to stand last: it counts waiting time as a side effect, and the short
    // circuit keeps it from being called in frames when neither a journey nor an evolution is due.
    if ((!isLeaving && !GetMarketModel()->currentIslandModel()->readyToEvolve) || !CanLeavePark()) {
        return;
    }
    // Cleared before the transition begins, so that the following frames return at the top and
    // cannot start it a second time. A journey wins when both are due.
    _isInitialized = false;
    if (isLeaving) {
        ChangeIsland();
    } else {
        EvolveMarket();
    }
}

bool GameplaySystem::IsAskedToLeave() const {
    const Ref<MarketModel> market = GetMarketModel();
    // Loading sets both ids to the same island, so a difference means that a journey has been
    // asked for since.
    return market->islandToGo != market->currentIslandId;
}

/// What is under way belongs to the island as it is now.
bool GameplaySystem::CanLeavePark() {
    if (Errand::IsExchangeUnderWay()) {
        // The exchange yields the total before this frame and stores the new one, so the cover is
        // asked for once in a wait, in the frame that crosses one second. With 0.98 stored and a
        // frame of 0.03 the total becomes 1.01 and the cover is called; the next frame starts from
        // 1.01 and does not call it.
        const float earlier = std::exchange(_secondsHeldBack, _secondsHeldBack + Time::DeltaTime());
        if (earlier < SecondsBeforeCover && _secondsHeldBack >= SecondsBeforeCover) {
            _waitingService->CoverErrands();
        }
        return false;
    }
    // The exchange is over, so the next wait counts from zero and can be covered anew.
    _secondsHeldBack = 0;
    // The waiting popup holds the park back as well, but its time is not counted.
    return !_uiSystem->FindVisibleMenu("WaitingServerResponsePopup");
}

void GameplaySystem::OnLateUpdate() {
    // Unlike OnUpdate, this has no check for a pause or a load, so the profit views tick on
    // through both.
    _profitsView->Tick(Time::DeltaTime());
}

void GameplaySystem::InjectDebugMenus() {
    _container->InjectInto(ResourcesDebugMenu::Instance());
}

void GameplaySystem::Pause() {
    _isRunning = false;
    HoldOrPlayTweens();
}

void GameplaySystem::Resume() {
    _isRunning = true;
    HoldOrPlayTweens();
}

void GameplaySystem::SetIsVideoPlaying(bool isPlaying) {
    // Only a real change reaches the tweens; setting the same value again does nothing.
    if (std::exchange(_isVideoPlaying, isPlaying) != isPlaying) {
        HoldOrPlayTweens();
    }
}

void GameplaySystem::HoldOrPlayTweens() {
    // IsRunning joins both flags. A Resume during a video leaves the tweens paused until the video
    // ends, and the end of a video leaves them paused if the park itself is still paused.
    if (IsRunning()) {
        Tweens::Play(WorldTweensId);
    } else {
        Tweens::Pause(WorldTweensId);
    }
}

void GameplaySystem::RefreshFairies() {
    _fairies->RefreshActiveFairies();
}

void GameplaySystem::TryStartTutorial() {
    if (_tutorialSystem->ShouldStartAnyTutorial()) {
        _tutorialSystem->StartTutorial();
    }
}

bool GameplaySystem::IsEvolutionAnimationActive() const {
    // The flag bridges the time between the end of the animation and the welcome menu, when the
    // controller may no longer report anything. The controller is null until the first load has
    // found it.
    return _isEvolutionWelcomeDue ||
           (_evolutionAnimationController && _evolutionAnimationController->IsAnimationActive());
}

bool GameplaySystem::IsGachaAnimationActive() const {
    // Judged by the visible rewards menu, so this holds for as long as that menu is shown.
    return static_cast<bool>(_uiSystem->FindVisibleMenu("RewardsMenu"));
}

bool GameplaySystem::UserHasPermanentNoAds() const {
    return _noAdsSale->SkipAds();
}

Ref<MarketModel> GameplaySystem::GetMarketModel() const {
    return _marketSystem->GetModel();
}

void GameplaySystem::OnAppPause(bool isPaused) {
    if (isPaused) {
        _messageBus->Notify(GameGoesToBackgroundEvent{});
    } else {
        _messageBus->Notify(GameReturnsFromBackgroundEvent{});
    }
}

void GameplaySystem::OnDestroy() {
    _onCompleteInit = nullptr; // It may keep this alive when the game is left while the park loads.
    // The scene can be left before a model has been loaded; the systems are not disposed of then.
    if (GetMarketModel()) {
        _systems->Dispose();
    }
}

} // namespace game
