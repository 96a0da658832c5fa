/*
 * Drives the park frame by frame and answers questions about its state. OnUpdate passes the frame
 * time to the park's systems, then reads the market model to see whether the current island should
 * evolve or give way to another. Two flags gate that work: _isRunning, which Pause and Resume
 * switch, and _isInitialized, which OnUpdate clears when it starts an evolution or an island
 * change. OnLateUpdate heeds neither flag.
 */
#include "game/park/gameplay/GameplaySystem.h"

#include "engine/render/Camera.h"
#include "engine/tween/Tweens.h"
#include "game/events/rotating/FairySystem.h"
#include "game/events/rotating/RotatingEventsService.h"
#include "game/frameworks/overlay/GameEditor.h"
#include "game/kernel/bus/AppEvents.h"
#include "game/kernel/bus/IMessageBus.h"
#include "game/kernel/cameras/CameraMovementController.h"
#include "game/kernel/restart/RestartManager.h"
#include "game/kernel/scenes/KernelSettings.h"
#include "game/minigames/gachapon/IGachaponService.h"
#include "game/modules/offers/no_ads/NoAdsSaleController.h"
#include "game/modules/progression/construction/IConstructionTimeSystem.h"
#include "game/modules/progression/orders/IOrderSystem.h"
#include "game/modules/progression/park_modes/IParkModesSystem.h"
#include "game/modules/progression/progress_goals/GalvoraProgressGoalsAdapter.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/gameplay/EvolutionAnimationController.h"
#include "game/park/gameplay/GameVideoEventsReceiver.h"
#include "game/park/gameplay/ParkSystems.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/MarketModel.h"
#include "game/park/presentation/IProfitsWorldViewSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/quests/market/MarketQuestSystem.h"
#include "game/quests/tutorial/TutorialSystem.h"
#include "game/server/ServerTimeController.h"
#include "game/server/game_events/BiGameEventUseCases.h"
#include "game/server/saves/SaveModeConverter.h"
#include "game/server/saves/SaveService.h"
#include "game/server/saves/SaveSystem.h"
#include "game/services/analytics/IAnalyticsProvider.h"
#include "game/ui/core/GalvoraUISystem.h"
#include "game/ui/events/rotating/INewQuestRotatingEventMenuService.h"
#include "game/ui/shop/rewards/IResourcesCacheService.h"

namespace game::park {

namespace {

// Pause and Resume must pass the same id, or Resume would leave the paused tweens standing.
constexpr const char* WorldTweensId = "Gameplay";

} // namespace

DESCRIBE(GameplaySystem) {
    FIELDS(_gameCamera);
    INJECT(_container, _systems, _marketSystem, _staticModelProvider, _cameraMovement, _uiSystem, _tutorialSystem,
           _messageBus, _saveSystem, _saveService, _saveModeConverter, _serverTime, _kernelSettings, _restartManager,
           _currencies, _profitsView, _parkModes, _progressGoals, _constructionTime, _rotatingEvents, _orders,
           _gachapon, _analyticsProvider, _quests, _biGameEvents, _resourcesCache, _newEventQuestsMenu, _noAdsSale,
           _fairies);
}

void GameplaySystem::OnUpdate() {
    // A restart stops the frame here even when both flags are set, so OnUpdate touches neither the
    // systems nor the market model during it.
    if (!_isRunning || !_isInitialized || _restartManager->IsDoingRestart) {
        return;
    }
    _systems->Tick(Time::DeltaTime());

    // The model is read after the tick, so an evolution or a move that the tick has set up starts
    // in this same frame.
    const Ref<MarketModel> market = GetMarketModel();
    if (market->currentIslandModel()->readyToEvolve) {
        // Cleared before the call, so that later frames return early and do not start the same
        // evolution again.
        _isInitialized = false;
        EvolveMarket();
    }
    if (market->islandToGo != market->currentIslandId) {
        _isInitialized = false;
        ChangeIsland();
    }
}

void GameplaySystem::OnLateUpdate() {
    _profitsView->Tick(Time::DeltaTime());
}

void GameplaySystem::InjectDebugMenus() {
    if (const Ref<ResourcesDebugMenu> menu = ResourcesDebugMenu::Instance()) {
        _container->InjectInto(*menu);
    }
}

// The flag halts OnUpdate, but tweens run apart from it and need their own stop. Calls are not
// counted: one Resume undoes any number of Pauses.
void GameplaySystem::Pause() {
    _isRunning = false;
    Tweens::Pause(WorldTweensId);
}

void GameplaySystem::Resume() {
    _isRunning = true;
    Tweens::Play(WorldTweensId);
}

void GameplaySystem::RefreshFairies() {
    _fairies->RefreshActiveFairies();
}

void GameplaySystem::TryStartTutorial() {
    if (_tutorialSystem->ShouldStartAnyTutorial()) {
        _tutorialSystem->StartTutorial();
    }
}

// The controller is not among the injected members, so it is tested first; without one, no
// animation counts as active.
bool GameplaySystem::IsEvolutionAnimationActive() const {
    return _evolutionAnimationController && _evolutionAnimationController->IsAnimationActive();
}

// Judged by the visible menu alone, so the name here must match that menu's, and whatever else
// opens it counts as a gacha animation too.
bool GameplaySystem::IsGachaAnimationActive() const {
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
    if (GetMarketModel()) {
        _systems->Dispose();
    }
}

} // namespace game::park
