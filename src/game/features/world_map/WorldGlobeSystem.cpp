/*
 * Loads the globe's scene on demand, keeps its view and island controllers while it stands, and
 * passes selections, camera switches and helicopter flights on to them. A spawn starts at most one
 * load, whose result arrives in `OnGlobeLoaded`; there the globe is either adopted and set up or
 * handed straight back. Selections and flights work on the island named by `_selectedIslandId`, so
 * an island has to be set before an evolution is selected. Without a globe the map of controllers
 * is empty, and requests do nothing or call back at once. The installers at the top bind this
 * system and its helpers to their interfaces.
 */
#include "game/features/world_map/WorldGlobeSystem.h"

#include "engine/render/Camera.h"
#include "game/features/world_map/IWorldGlobeSystem.h"
#include "game/features/world_map/globe/WorldGlobeDefaultEvolutionService.h"
#include "game/features/world_map/globe/WorldGlobeDefaultIslandService.h"
#include "game/features/world_map/globe/WorldGlobeEvolutionController.h"
#include "game/features/world_map/globe/WorldGlobeEvolutionView.h"
#include "game/features/world_map/globe/WorldGlobeIslandController.h"
#include "game/features/world_map/globe/WorldGlobeSelectSystem.h"
#include "game/features/world_map/globe/WorldGlobeSpawnService.h"
#include "game/features/world_map/globe/WorldGlobeView.h"
#include "game/features/world_map/globe/WorldMapHelicopter.h"

namespace game {

namespace {

// Only writes the selected index to the log; the state of the globe does not depend on it.
class WorldGlobeEventsListener : public IWorldGlobeEventsListener {
public:
    void OnEvolutionSelected(int evolutionIndex) override {
        Log::Info(fmt::format("Evolution selected {}", evolutionIndex));
    }
};

struct WorldGlobeDomainInstaller {
    static void InstallBindings(Container& container) { container.Bind<IWorldGlobeSystem>().To<WorldGlobeSystem>(); }
};

struct WorldGlobeServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IWorldGlobeSpawnService>().To<WorldGlobeSpawnService>();
        container.Bind<IWorldGlobeSelectSystem>().To<WorldGlobeSelectSystem>();
        container.Bind<IWorldGlobeEventsListener>().To<WorldGlobeEventsListener>();
        container.Bind<IWorldGlobeDefaultIslandService>().To<WorldGlobeDefaultIslandService>();
        container.Bind<IWorldGlobeDefaultEvolutionService>().To<WorldGlobeDefaultEvolutionService>();
    }
};

struct WorldGlobeUseCasesInstaller {
    static void InstallBindings(Container& container) {}
};

} // namespace

void WorldGlobeModuleInstaller::InstallBindings(Container& container) {
    container.Install<WorldGlobeDomainInstaller>();
    container.Install<WorldGlobeServicesInstaller>();
    container.Install<WorldGlobeUseCasesInstaller>();
}

DESCRIBE(WorldGlobeSystem) {
    INJECT(_defaultIslandService, _defaultEvolutionService, _spawnService, _worldGlobeSelectSystem, _eventsListener);
}

Ref<IWorldGlobeView> WorldGlobeSystem::View() const {
    return _worldGlobeView;
}

// Builds a new list at each call, so a caller may change the list without touching the system's
// own map. The controllers in it are shared.
List<Ref<IWorldGlobeIslandController>> WorldGlobeSystem::Islands() const {
    List<Ref<IWorldGlobeIslandController>> islands;
    islands.AddRange(_islandControllers.Values());
    return islands;
}

void WorldGlobeSystem::Initialize() {
    _worldGlobeSelectSystem->Initialize();
}

// Despawning comes first because it unsubscribes the select system from its events, which must
// happen before that system is itself disposed of.
void WorldGlobeSystem::Dispose() {
    DespawnWorldGlobe({});
    _worldGlobeSelectSystem->Dispose();
}

void WorldGlobeSystem::Tick(float deltaTime) {
    if (!_worldGlobeView) {
        return;
    }
    _worldGlobeView->Tick(deltaTime);
    for (const auto& [id, island] : _islandControllers) {
        island->Tick(deltaTime);
    }
}

void WorldGlobeSystem::SpawnWorldGlobe(const Action<bool>& onWorldGlobeSpawn) {
    if (_worldGlobeView) {
        onWorldGlobeSpawn(true);
        return;
    }
    // Set at each call, even during a load: a spawn that follows a despawn makes the running load
    // wanted again, so the last of such calls decides whether the globe stays.
    _isWanted = true;
    _onSpawn.Add(onWorldGlobeSpawn);
    // The exchange returns the old value, so only the first caller starts a load. A second call
    // before the scene arrives just adds its callback, and both are told by the same
    // `OnGlobeLoaded`.
    if (!std::exchange(_isLoading, true)) {
        _spawnService->SpawnWorldGlobe({this, &WorldGlobeSystem::OnGlobeLoaded});
    }
}

void WorldGlobeSystem::OnGlobeLoaded(const Ref<WorldGlobeView>& view, const WorldGlobeIslands& islands) {
    // Cleared before any callback runs, so that one which spawns or despawns again is not taken
    // for a call made during this load.
    _isLoading = false;
    const auto tellDespawned = [waiting = std::exchange(_onDespawn, {})] {
        for (const Action<>& onDespawn : waiting) {
            onDespawn();
        }
    };
    // A scene that nobody wants any more, that has no view or that brought no islands counts as
    // not spawned, and its callers hear false.
    const bool isSpawned = _isWanted && view && !islands.IsEmpty();
    if (isSpawned) {
        _worldGlobeView = view;
        _islandControllers = islands;
        // View and controllers are stored before this, since the setup reads both through the
        // members.
        Guarded("Setting up the globe", [this] { SetUpGlobe(); });
    } else {
        // Goes directly to the service: the globe was never set up here, so there is no view to
        // dispose of and no event subscription to undo.
        _spawnService->DespawnWorldGlobe(view, {this, tellDespawned});
    }
    // The list is taken out before the loop, so a callback that asks for another spawn adds to a
    // fresh list and not to the one being walked.
    for (const Action<bool>& onSpawn : std::exchange(_onSpawn, {})) {
        onSpawn(isSpawned);
    }
}

void WorldGlobeSystem::SetUpGlobe() {
    _worldGlobeView->Initialize();
    for (const Ref<WorldGlobeEvolutionView>& evolution : EvolutionViews()) {
        evolution->LoadVisuals();
        evolution->SetLookAtTransform(_worldGlobeView->GameCamera()->GetNode());
    }
    // The island comes before the evolution, because `SelectCurrentEvolution` looks up
    // `_selectedIslandId` and does nothing without a controller for it. Events are subscribed to
    // last, when there is a selection to act on.
    SetIslandVisuals(_defaultIslandService->GetDefaultIsland());
    SelectCurrentEvolution(true);
    _worldGlobeSelectSystem->SubscribeToEvents();
}

void WorldGlobeSystem::DespawnWorldGlobe(const Action<>& onWorldGlobeDespawn) {
    _isWanted = false;
    // The scene cannot be handed back before it has arrived, so the callback waits and
    // `OnGlobeLoaded` sees that `_isWanted` is off.
    if (_isLoading) {
        _onDespawn.Add(onWorldGlobeDespawn);
        return;
    }
    // Both members are emptied before the teardown starts. From here on ticks, selections and
    // flights find no globe, however long the service takes to remove the scene; the local
    // reference keeps the view for the calls below.
    _islandControllers.Clear();
    const Ref<WorldGlobeView> view = std::exchange(_worldGlobeView, nullptr);
    if (!view) {
        onWorldGlobeDespawn();
        return;
    }
    view->Dispose();
    _worldGlobeSelectSystem->UnsubscribeToEvents();
    _spawnService->DespawnWorldGlobe(view, onWorldGlobeDespawn);
}

void WorldGlobeSystem::ShowIslandVisuals(const std::string& islandId) {
    if (_worldGlobeView) {
        DisableEvolutionCameras();
        // An index still waiting was meant for the island of an earlier change and would pick an
        // unrelated node on this one.
        _waitingEvolution.reset();
        _worldGlobeView->PlayTransition(islandId);
    }
}

void WorldGlobeSystem::SetIslandVisuals(const std::string& islandId) {
    _selectedIslandId = islandId;
    for (const auto& [id, island] : _islandControllers) {
        id == islandId ? island->Show() : island->Hide();
    }
}

void WorldGlobeSystem::SelectEvolution(int evolutionIndex, bool instantly) {
    // During a transition the selected island may still be the old one, so the index is kept for
    // later. Only the latest is remembered: after 2 and then 4, just 4 waits. The listener hears
    // nothing until the selection is really made.
    if (_worldGlobeView && _worldGlobeView->IsTransitioning()) {
        _waitingEvolution = evolutionIndex;
        return;
    }
    if (const Ref<WorldGlobeIslandController> island = _islandControllers.GetOr(_selectedIslandId)) {
        island->SelectEvolution(evolutionIndex, instantly);
        _eventsListener->OnEvolutionSelected(evolutionIndex);
    }
}

void WorldGlobeSystem::SelectCurrentEvolution(bool instantly) {
    // Checked before the waiting index is taken, so that it is not lost when the island has no
    // controller.
    if (_islandControllers.Contains(_selectedIslandId)) {
        // Taking it out makes it count once: with 3 waiting, this call selects 3 and the next one
        // the default. If a transition is still running, `SelectEvolution` puts the index back to
        // wait.
        const std::optional<int> waiting = std::exchange(_waitingEvolution, std::nullopt);
        SelectEvolution(waiting ? *waiting : _defaultEvolutionService->GetDefaultEvolutionIndex(_selectedIslandId),
                        instantly);
    }
}

void WorldGlobeSystem::SetForceEvolutionState(const std::string& islandId, int evolutionIndex,
                                              eWorldGlobeEvolutionState state) {
    if (const Ref<WorldGlobeEvolutionController> evolution = FindEvolution(islandId, evolutionIndex)) {
        evolution->SetForcedState(state);
    }
}

void WorldGlobeSystem::MoveHelicopterBetweenEvolutions(int fromEvolutionIndex, int toEvolutionIndex,
                                                       const Action<>& onTravelFinished) {
    // A flight is not queued: if the helicopter is already under way, the callback runs at once
    // and this flight is dropped, so callers that chain steps on it do not get stuck.
    if (!CanFlyOver({fromEvolutionIndex, toEvolutionIndex})) {
        onTravelFinished();
        return;
    }
    _worldGlobeView->Helicopter().MoveHelicopterBetweenEvolutions(ShownEvolution(fromEvolutionIndex),
                                                                  ShownEvolution(toEvolutionIndex), onTravelFinished);
}

void WorldGlobeSystem::MoveHelicopterFromEvolutionToBehind(int fromEvolutionIndex, const Action<>& onTravelFinished) {
    if (!CanFlyOver({fromEvolutionIndex})) {
        onTravelFinished();
        return;
    }
    _worldGlobeView->Helicopter().MoveHelicopterFromEvolutionToBehind(ShownEvolution(fromEvolutionIndex),
                                                                      onTravelFinished);
}

void WorldGlobeSystem::MoveHelicopterFromBehindToEvolution(int evolutionIndex, const Action<>& onTravelFinished) {
    if (!CanFlyOver({evolutionIndex})) {
        onTravelFinished();
        return;
    }
    _worldGlobeView->Helicopter().MoveHelicopterFromBehindToEvolution(ShownEvolution(evolutionIndex), onTravelFinished);
}

void WorldGlobeSystem::ResetEvolutionCamerasPriority() {
    for (const Ref<WorldGlobeEvolutionView>& evolution : EvolutionViews()) {
        evolution->ResetCameraPriority();
    }
}

void WorldGlobeSystem::SetEvolutionCamerasActive(bool isActive) {
    for (const Ref<WorldGlobeEvolutionView>& evolution : EvolutionViews()) {
        evolution->SetCameraActive(isActive);
    }
}

bool WorldGlobeSystem::CanFlyOver(const List<int>& evolutionIndexes) const {
    const auto isShown = [this](int index) { return static_cast<bool>(FindEvolution(_selectedIslandId, index)); };
    // The view is tested first, since the helicopter belongs to it. All the given evolutions must
    // exist on the selected island, which is what lets `ShownEvolution` dereference its result.
    return _worldGlobeView && !_worldGlobeView->Helicopter().IsMoving() && evolutionIndexes.All(isShown);
}

Ref<WorldGlobeEvolutionController> WorldGlobeSystem::FindEvolution(const std::string& islandId,
                                                                   int evolutionIndex) const {
    const Ref<WorldGlobeIslandController> island = _islandControllers.GetOr(islandId);
    return island ? island->EvolutionControllers().GetOr(evolutionIndex) : nullptr;
}

// Precondition: `CanFlyOver` has accepted this index. A missing evolution would be a null
// dereference here.
WorldGlobeEvolutionController& WorldGlobeSystem::ShownEvolution(int evolutionIndex) const {
    return *FindEvolution(_selectedIslandId, evolutionIndex);
}

// Searches the scene at each call and includes inactive nodes, so cameras and visuals of
// evolutions that are switched off are reached too. Without a globe the list is empty and the
// loops over it do nothing.
List<Ref<WorldGlobeEvolutionView>> WorldGlobeSystem::EvolutionViews() const {
    return _worldGlobeView
               ? _worldGlobeView->GetNode().GetComponentsInChildren<WorldGlobeEvolutionView>(Inactive::Include)
               : List<Ref<WorldGlobeEvolutionView>>();
}

} // namespace game
