#pragma once

#include "game/Game.h"

namespace engine {
class Camera;
}

namespace game {

/// The globe on which the player travels between islands.
class IWorldGlobeSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;

    /// Empty while the globe is not shown.
    virtual Ref<Camera> GameCamera() const = 0;
};

/// Binds the world globe.
struct WorldGlobeModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
