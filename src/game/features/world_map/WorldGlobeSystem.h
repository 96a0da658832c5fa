/*
 * Declares the system that owns the globe from the request to load it until it is handed back. Its
 * state falls into two groups: the view, controllers and selection of a standing globe, and the
 * flags and callback lists that bridge the time while a scene loads. The private helpers look up
 * evolutions on the selected island or walk over the evolution views of the whole scene.
 */
#pragma once

#include "game/features/world_map/IWorldGlobeSystem.h"
#include "game/features/world_map/globe/WorldGlobeSpawnService.h"

namespace game {

class IWorldGlobeDefaultEvolutionService;
class IWorldGlobeDefaultIslandService;
class IWorldGlobeIslandController;
class IWorldGlobeSelectSystem;
class WorldGlobeEvolutionController;
class WorldGlobeEvolutionView;
class WorldGlobeView;

/// Hears what is selected on the globe.
class IWorldGlobeEventsListener : public virtual Object {
public:
    // Called after the island has been given the selection, so an index that waits for a
    // transition is reported only once it is applied.
    virtual void OnEvolutionSelected(int evolutionIndex) = 0;
};

class WorldGlobeSystem : public IWorldGlobeSystem {
public:
    static void Describe(Type<WorldGlobeSystem>& type);

    Ref<IWorldGlobeView> View() const override;
    List<Ref<IWorldGlobeIslandController>> Islands() const override;
    void Initialize() override;
    void Dispose() override;
    void Tick(float deltaTime) override;
    void SpawnWorldGlobe(const Action<bool>& onWorldGlobeSpawn) override;
    void DespawnWorldGlobe(const Action<>& onWorldGlobeDespawn) override;
    void ShowIslandVisuals(const std::string& islandId) override;
    void SetIslandVisuals(const std::string& islandId) override;
    void SelectEvolution(int evolutionIndex, bool instantly) override;
    void SelectCurrentEvolution(bool instantly) override;
    void SetForceEvolutionState(const std::string& islandId, int evolutionIndex,
                                eWorldGlobeEvolutionState state) override;
    void MoveHelicopterBetweenEvolutions(int fromEvolutionIndex, int toEvolutionIndex,
                                         const Action<>& onTravelFinished) override;
    void MoveHelicopterFromEvolutionToBehind(int fromEvolutionIndex, const Action<>& onTravelFinished) override;
    void MoveHelicopterFromBehindToEvolution(int evolutionIndex, const Action<>& onTravelFinished) override;
    void DisableEvolutionCameras() override { SetEvolutionCamerasActive(false); }
    void EnableEvolutionCameras() override { SetEvolutionCamerasActive(true); }
    void ResetEvolutionCamerasPriority() override;

private:
    // Ends each load, whether or not it brought a usable globe.
    void OnGlobeLoaded(const Ref<WorldGlobeView>& view, const WorldGlobeIslands& islands);
    void SetUpGlobe();
    void SetEvolutionCamerasActive(bool isActive);
    bool CanFlyOver(const List<int>& evolutionIndexes) const;
    Ref<WorldGlobeEvolutionController> FindEvolution(const std::string& islandId, int evolutionIndex) const;
    WorldGlobeEvolutionController& ShownEvolution(int evolutionIndex) const;
    List<Ref<WorldGlobeEvolutionView>> EvolutionViews() const;

    Inject<IWorldGlobeDefaultIslandService> _defaultIslandService;
    Inject<IWorldGlobeDefaultEvolutionService> _defaultEvolutionService;
    Inject<IWorldGlobeSpawnService> _spawnService;
    Inject<IWorldGlobeSelectSystem> _worldGlobeSelectSystem;
    Inject<IWorldGlobeEventsListener> _eventsListener;

    // Empty until a load has been accepted; the other methods take this as the sign that a globe
    // stands.
    Ref<WorldGlobeView> _worldGlobeView;
    // Filled and cleared together with the view, keyed by island id.
    WorldGlobeIslands _islandControllers;
    // Set by `SetIslandVisuals`, not when a transition starts.
    std::string _selectedIslandId;
    std::optional<int> _waitingEvolution; ///< Of the island that comes.

    // While the scene loads.
    bool _isLoading = false;
    // What the latest spawn or despawn asked for, read when the scene arrives.
    bool _isWanted = false;
    List<Action<bool>> _onSpawn;
    List<Action<>> _onDespawn;
};

} // namespace game
