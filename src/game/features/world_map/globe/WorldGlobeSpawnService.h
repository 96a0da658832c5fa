#pragma once

#include "game/Game.h"

namespace game {

class Kernel;
class WorldGlobeIslandController;
class WorldGlobeView;

/// The islands of the globe's scene, by id.
using WorldGlobeIslands = Map<std::string, Ref<WorldGlobeIslandController>>;

/// Loads and unloads the globe's scene beside the park's.
class IWorldGlobeSpawnService : public virtual Object {
public:
    using OnSpawn = Action<const Ref<WorldGlobeView>&, const WorldGlobeIslands&>;

    /// After a failure it calls back with nothing.
    virtual void SpawnWorldGlobe(const OnSpawn& onSpawn) = 0;
    virtual void DespawnWorldGlobe(const Ref<WorldGlobeView>& view, const Action<>& onDespawn) = 0;
};

class WorldGlobeSpawnService : public IWorldGlobeSpawnService {
public:
    static constexpr const char* SCENE_NAME = "WorldGlobeTest";

    static void Describe(Type<WorldGlobeSpawnService>& type);

    void SpawnWorldGlobe(const OnSpawn& onSpawn) override;
    void DespawnWorldGlobe(const Ref<WorldGlobeView>& view, const Action<>& onDespawn) override;

private:
    Routine Spawn(OnSpawn onSpawn);
    Routine Despawn(Action<> onDespawn);
    Wait KernelAtRest() const;
    Ref<WorldGlobeView> FindView() const;
    WorldGlobeIslands BuildControllers(const WorldGlobeView& view) const;

    Inject<Kernel> _kernel;
    Inject<Container> _diContainer;
};

} // namespace game
