/*
 * Brings the globe's scene up and takes it down again, in routines that wait for the kernel
 * between steps. Spawning enters the scene, searches its roots for the WorldGlobeView and builds
 * controllers for the islands and evolutions found below it, with models made by the container.
 * The view and the controllers go to the caller's callback, and the service keeps neither.
 */
#include "game/features/world_map/globe/WorldGlobeSpawnService.h"

#include "engine/scene/Scene.h"
#include "game/base/kernel/scenes/Kernel.h"
#include "game/base/kernel/scenes/KernelSettings.h"
#include "game/features/world_map/globe/WorldGlobeEvolutionController.h"
#include "game/features/world_map/globe/WorldGlobeEvolutionModel.h"
#include "game/features/world_map/globe/WorldGlobeEvolutionView.h"
#include "game/features/world_map/globe/WorldGlobeIslandController.h"
#include "game/features/world_map/globe/WorldGlobeIslandModel.h"
#include "game/features/world_map/globe/WorldGlobeView.h"

namespace game {

DESCRIBE(WorldGlobeSpawnService) {
    INJECT(_kernel, _diContainer);
}

void WorldGlobeSpawnService::SpawnWorldGlobe(const OnSpawn& onSpawn) {
    StartRoutine(*this, Spawn(onSpawn));
}

void WorldGlobeSpawnService::DespawnWorldGlobe(const Ref<WorldGlobeView>& view, const Action<>& onDespawn) {
    if (_kernel) {
        StartRoutine(*this, Despawn(onDespawn));
    }
}

// Takes the callback by value, because a reference could dangle once the routine has been
// suspended. The two results live outside the try block, so that the callback also runs after a
// caught error.
Routine WorldGlobeSpawnService::Spawn(OnSpawn onSpawn) {
    Ref<WorldGlobeView> view;
    WorldGlobeIslands islands;
    try {
        co_await KernelAtRest(); // The last globe may still be unloading.
        _kernel->EnterScene(_kernel->settings->GetSceneByName(SCENE_NAME));
        // EnterScene only begins the change. Without this second wait FindView could look before
        // the scene is loaded and return null.
        co_await KernelAtRest();
        view = FindView();
        if (view) {
            islands = BuildControllers(*view);
        }
    } catch (const Error& error) {
        Log::Error(fmt::format("Exception caught: {} {}", error.what(), error.Trace()));
    }
    onSpawn(view, islands);
}

Routine WorldGlobeSpawnService::Despawn(Action<> onDespawn) {
    try {
        // A scene that is not loaded needs no waiting, and onDespawn runs straight away.
        if (Scenes::FindLoaded(SCENE_NAME)) {
            _kernel->ExitSecondaryScene(_kernel->settings->GetSceneByName(SCENE_NAME));
            co_await KernelAtRest();
        }
    } catch (const Error& error) {
        Log::Error(fmt::format("Exception caught: {}", error.what()));
        co_return;
    }
    onDespawn();
}

Wait WorldGlobeSpawnService::KernelAtRest() const {
    return Until([this] { return !_kernel->ChangingSecondaryScene(); });
}

Ref<WorldGlobeView> WorldGlobeSpawnService::FindView() const {
    if (const Ref<Scene> scene = Scenes::FindLoaded(SCENE_NAME)) {
        for (const Ref<Node>& root : scene->Roots()) {
            // Views on switched-off nodes count too, and the first root that has one ends the
            // search.
            if (Ref<WorldGlobeView> view = root->GetComponentInChildren<WorldGlobeView>(Inactive::Include)) {
                return view;
            }
        }
    }
    return nullptr;
}

WorldGlobeIslands WorldGlobeSpawnService::BuildControllers(const WorldGlobeView& view) const {
    WorldGlobeIslands islands;
    for (const auto& island : view.GetNode().GetComponentsInChildren<WorldGlobeIslandView>(Inactive::Include)) {
        const std::string id = island->IslandId();
        // Each island gets a map of its own, so evolution 0 of one island does not clash with
        // evolution 0 of another.
        Map<int, Ref<WorldGlobeEvolutionController>> evolutions;
        for (const auto& node : island->GetNode().GetComponentsInChildren<WorldGlobeEvolutionView>(Inactive::Include)) {
            const auto model = _diContainer->Create<WorldGlobeEvolutionModel>(id, node->EvolutionIndex());
            evolutions.Add(node->EvolutionIndex(), New<WorldGlobeEvolutionController>(node, model));
        }
        const auto model = _diContainer->Create<WorldGlobeIslandModel>(id);
        islands.Add(id, New<WorldGlobeIslandController>(island, model, evolutions));
    }
    return islands;
}

} // namespace game
