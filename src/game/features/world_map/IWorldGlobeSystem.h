#pragma once

#include "game/Game.h"

namespace engine {
class Camera;
} // namespace engine

namespace game {

class IWorldGlobeIslandController;

/// What a node of the globe shows of its evolution.
enum class eWorldGlobeEvolutionState {
    LOCKED,
    NEXT_EVOLUTION,
    NEXT_EVOLUTION_READY,
    CURRENT,
    COMPLETED,
    IN_PROGRESS,
    MAXED
};

/// The root of the globe's scene.
class IWorldGlobeView : public virtual Object {
public:
    virtual Ref<Camera> GameCamera() const = 0;
    /// While one island gives way to another.
    virtual bool IsTransitioning() const = 0;
};

/// The globe behind the world map: a scene beside the park's, which shows one island at a time with a node for each of
/// its evolutions. An island or an evolution that it lacks is ignored.
class IWorldGlobeSystem : public virtual Object {
public:
    /// Both are empty while it is not spawned.
    virtual Ref<IWorldGlobeView> View() const = 0;
    virtual List<Ref<IWorldGlobeIslandController>> Islands() const = 0;

    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual void Tick(float deltaTime) = 0;

    /// Always calls back, with whether the globe stands.
    virtual void SpawnWorldGlobe(const Action<bool>& onWorldGlobeSpawn = {}) = 0;
    /// A globe that is still loading goes as soon as it has arrived.
    virtual void DespawnWorldGlobe(const Action<>& onWorldGlobeDespawn = {}) = 0;

    /// Changes the island with an animation, or at once.
    virtual void ShowIslandVisuals(const std::string& islandId) = 0;
    virtual void SetIslandVisuals(const std::string& islandId) = 0;
    /// While the island changes, this waits for the one that comes.
    virtual void SelectEvolution(int evolutionIndex, bool instantly) = 0;
    /// The one that has been waiting, or else the one on which the island opens.
    virtual void SelectCurrentEvolution(bool instantly) = 0;
    /// Lasts until the globe is despawned.
    virtual void SetForceEvolutionState(const std::string& islandId, int evolutionIndex,
                                        eWorldGlobeEvolutionState state) = 0;

    // A flight that cannot be flown calls back at once.
    virtual void MoveHelicopterBetweenEvolutions(int fromEvolutionIndex, int toEvolutionIndex,
                                                 const Action<>& onTravelFinished = {}) = 0;
    virtual void MoveHelicopterFromEvolutionToBehind(int fromEvolutionIndex, const Action<>& onTravelFinished = {}) = 0;
    virtual void MoveHelicopterFromBehindToEvolution(int evolutionIndex, const Action<>& onTravelFinished = {}) = 0;

    // The nodes' own cameras, on all islands.
    virtual void DisableEvolutionCameras() = 0;
    virtual void EnableEvolutionCameras() = 0;
    virtual void ResetEvolutionCamerasPriority() = 0;
};

/// Binds the world globe.
struct WorldGlobeModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
