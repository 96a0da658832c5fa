// Not built yet: the world globe.

#include "game/features/world_map/IWorldGlobeSystem.h"

namespace game {

namespace {

class PendingWorldGlobeSystem : public IWorldGlobeSystem {
public:
    void Initialize() override {}
    void Tick(float deltaTime) override {}
    void Dispose() override {}
    // There is no globe and so no camera for it. Callers must check for null before they use the
    // result, even after Initialize has run.
    Ref<Camera> GameCamera() const override { return nullptr; }
};

} // namespace

void WorldGlobeModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IWorldGlobeSystem>().To<PendingWorldGlobeSystem>();
}

} // namespace game
