/*
 * Loads the park from the save and opens it, in two stages with the loading of the decorations
 * between them. The first stage sets up the systems, loads the model and mends it; the second
 * initializes the park, lets it run, calls back whoever asked for the load and shows the HUD. Both
 * go through TryToLoad, which answers a failure with a message or a restart. All input is locked
 * once the model is mended, and stays so until the splash is removed or a transition unlocks it.
 */
#include "engine/scene/Scene.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "game/base/data/screens/SplashScreen.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/kernel/scenes/KernelSettings.h"
#include "game/base/kernel/tasks/TaskManager.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/boot/park/ParkSystems.h"
#include "game/boot/saves/MarketSaveModel.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/evolution/EvolutionAnimationController.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventEvents.h"
#include "game/features/rotating_events/RotatingEventStaticModel.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/tutorials/FilteredInputModule.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/videos/GameVideoEventsReceiver.h"
#include "game/park/construction/IConstructionTimeSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/model/MarketModel.h"
#include "game/park/presentation/IProfitsWorldViewSystem.h"
#include "game/park/progress_goals/GalvoraProgressGoalsAdapter.h"
#include "game/park/view/MarketView.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

namespace {

constexpr float SplashFadeSeconds = 1;

} // namespace

void GameplaySystem::Initialize(const Action<>& onComplete) {
    // Kept until the park is open, when OnVisualDataLoadFinish calls it once and empties the
    // field.
    _onCompleteInit = onComplete;
    TryToLoad([this] { StartLoading(); });
}

/// Nothing shows the player what is behind the splash or the white panel, so a park that cannot be loaded must not stay
/// there.
void GameplaySystem::TryToLoad(const std::function<void()>& step) {
    if (Guarded("Loading the park", step)) {
        return;
    }
    // The step may have failed after RunAfterVisualDataLoad locked all input, so the lock is
    // lifted before the failure is dealt with.
    _tutorialSystem->UnlockInput();
    // While the splash is up, the failure is announced by a message. Without it the load belongs
    // to an evolution or a journey, and the whole game restarts.
    if (Scenes::FindComponent<SplashScreen>()) {
        _messageBus->Notify(LoadingFailedEvent{});
    } else {
        _restartManager->Restart();
    }
}

void GameplaySystem::StartLoading() {
    if (GetMarketModel()) {
        _marketSystem->DeleteAllGenerators(); // A purchase that arrived during the journey has built them again.
    }
    InjectDebugMenus();
    _saveSystem->Initialize(*this, *_staticModelProvider, *_saveService);
    _systems->InitializeFoundations(_gameCamera);
    _saveSystem->SubscribeToEvents();
    _systems->InitializeModules();

    // Asked before LoadMarketModel and captured by value, so that InitializePark gets the answer
    // as it stood before the load, however much later it runs.
    const bool isNewUser = _saveSystem->IsNewUser();
    _saveSystem->LoadMarketModel(*_parkModes, *_progressGoals, *_saveModeConverter);
    RunAfterVisualDataLoad();

    const auto openPark = [this, isNewUser] {
        _systems->InitializePark(isNewUser);
        OnVisualDataLoadFinish();
    };
    // This runs in a later frame, when the guard around StartLoading is long gone, so the second
    // stage needs a guard of its own.
    const auto onSceneryLoaded = [this, openPark] { TryToLoad(openPark); };
    _marketSystem->TryLoadDecorations(_marketSystem->CurrentIslandModel()->evolution, {this, onSceneryLoaded});

    // From here on nothing waits for the decorations: these steps run while the scenery loads, and
    // must not count on what InitializePark sets up.
    _progressGoals->SetCanSendNoAdsConverted();
    _marketSystem->SetCurrentProgressGoal();
    _evolutionAnimationController = Scenes::FindComponent<EvolutionAnimationController>();
    _evolutionAnimationController->Initialize();
    // StartLoading runs again for each evolution and journey. The receiver of the first load is
    // kept, so that it does not subscribe twice and handle every video event double.
    if (!_videoEventController) {
        _videoEventController = _container->Create<GameVideoEventsReceiver>();
        _videoEventController->Subscribe();
    }
    _systems->InitializeWhileSceneryLoads();
}

/// Mends the model that has just been loaded, before anything is shown of it.
void GameplaySystem::RunAfterVisualDataLoad() {
    MarketModel& model = *GetMarketModel();
    _constructionTime->PostLoad();
    LeaveOrRepairEventIsland(model);
    // Has to follow LeaveOrRepairEventIsland, which may change the current island. IsAskedToLeave
    // compares the two ids: if the player was moved from "event" to "main" and the target still
    // said "event", the first frame would start a journey back.
    model.islandToGo = model.currentIslandId;

    // Until the splash screen goes.
    _tutorialSystem->LockInput(InputConstants::LOCK_ALL_FILTER);

    if (_rotatingEvents->hasEvent()) {
        _rotatingEvents->CheckAnalytics();
        if (_rotatingEvents->eventController()->model->staticModel->islandID == model.currentIslandId) {
            _messageBus->Notify(RotatingEventFirstTimeEnterEvent{});
        }
    }
}

void GameplaySystem::LeaveOrRepairEventIsland(MarketModel& model) {
    // Worked out before anything is removed or changed, so that both conditions below judge the
    // island on which the save left the player. A current island without a model counts as not
    // being an event island.
    const bool isOnEventIsland = model.currentIslandModel() && model.currentIslandModel()->staticModel->is_event_island;
    if (!_rotatingEvents->shouldLoadEventIsland()) {
        const Ref<RotatingEventSaveModel> event = _saveSystem->lastSaveModel->rotatingEventSaveModel;
        // The save names the island of its own event, which need not have the default id; the
        // default serves only when no event was saved.
        model.islands.Remove(event ? event->currentEventIslandID : DEFAULT_EVENT_ISLAND_ID);

        if (const std::string home = _marketSystem->GetLastNonEventIslandUnlockedId();
            isOnEventIsland && _marketSystem->HasReachedIsland(home)) {
            // Only a player who stood on the event island is moved, and only to an island already
            // reached. Otherwise the current island stays as loaded.
            model.currentIslandId = home;
        }
    }
    if (isOnEventIsland && _rotatingEvents->isEventActive()) {
        RepairEventIsland();
    }
}

/// The event's island has only the event's rides, and the first of them is built.
void GameplaySystem::RepairEventIsland() {
    const RotatingEventStaticModel& event = *_rotatingEvents->eventController()->model->staticModel;
    // The event island may not be in the save yet; it is created first, so that the lookup below
    // has a model to find.
    if (!_marketSystem->HasReachedIsland(event.islandID)) {
        _marketSystem->CreateNewIsland(event.islandID);
    }
    IslandModel& island = *_marketSystem->GetIslandModel(event.islandID);
    for (const std::string& zone : island.zones.Keys()) {
        if (!event.availableZones.Contains(zone)) {
            island.zones.Remove(zone);
        }
    }
    // Null when the event lists no zones or the island lacks the first one; then there is nothing
    // to build.
    const Ref<GeneratorModelBase> first =
        event.availableZones.IsEmpty() ? nullptr : island.zones.GetOr(event.availableZones.First());
    if (first && !first->IsBuilt()) {
        first->SetLevel(1);
    }
}

void GameplaySystem::OnVisualDataLoadFinish() {
    Resume();
    // OnUpdate ticks the park only while this is set. It cleared the flag itself before an
    // evolution or a journey, and sets nothing in motion until the flag is back.
    _isInitialized = true;
    _quests->PriceQuestsThatPayMoneyNow();
    // The exchange empties the field before the call, so a callback that starts another load can
    // store its own action without having it wiped afterwards.
    std::exchange(_onCompleteInit, nullptr)();

    SetCameraBounds();
    _uiSystem->ShowHeader(HudShowSeconds);
    _uiSystem->ShowMainMenu(HudShowSeconds, {this, &GameplaySystem::TryStartTutorial});

    SimulateOffline();
    _marketSystem->RefreshOrderBuilding();
    _profitsView->TrySpawnNewViews();
}

void GameplaySystem::SetCameraBounds() {
    const List<Ref<Node>>& bounds = _marketSystem->View()->CameraBounds();
    _cameraMovement->priorityBound1 = bounds.HasIndex(0) ? bounds[0] : nullptr;
    _cameraMovement->priorityBound2 = bounds.HasIndex(1) ? bounds[1] : nullptr;
    // The view bounds come as a pair or not at all: with three nodes both stay null, with four
    // they are nodes 2 and 3. The priority bounds are checked one by one, so a single node still
    // gives the first of them.
    _cameraMovement->viewBound1 = bounds.HasIndex(3) ? bounds[2] : nullptr;
    _cameraMovement->viewBound2 = bounds.HasIndex(3) ? bounds[3] : nullptr;
}

void GameplaySystem::DisableSplashScreen() {
    // A running tutorial may hold input for its own steps, so the lock is left alone while one
    // runs.
    if (!_tutorialSystem->IsAnyTutorialRunning()) {
        _tutorialSystem->UnlockInput();
    }
    const Ref<SplashScreen> splash = Scenes::FindComponent<SplashScreen>();
    // After a journey the splash has long gone, and freeing the input was all there was to do.
    if (!splash) {
        return;
    }
    const auto unloadBootScene = [this] {
        // The boot scene is looked up only when the fade has ended, and left alone if it is no
        // longer loaded.
        if (const Ref<Scene> boot = Scenes::FindLoaded(Scenes::NameAt(_kernelSettings->initialSceneId))) {
            Scenes::UnloadLater(*boot);
        }
    };
    Tweens::Fade(*splash->GetNode().GetOrAddComponent<CanvasGroup>(), 0, SplashFadeSeconds)
        .OnComplete({this, unloadBootScene});
}

} // namespace game
