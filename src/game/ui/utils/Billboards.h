#pragma once

#include "game/Game.h"

namespace game {

class IWorldGlobeSystem;

/// Keeps its node turned to the park's camera.
class AlwaysFaceMainCamera : public Component {
public:
    static void Describe(Type<AlwaysFaceMainCamera>& type);

private:
    void OnLateUpdate() override;

    Vec3 _rotationOffset{0}; ///< Degrees.
};

/// Keeps its node turned to the camera that sees the globe of the islands.
class AlwaysFaceWorldGlobeCamera : public Component {
public:
    static void Describe(Type<AlwaysFaceWorldGlobeCamera>& type);

private:
    void OnLateUpdate() override;

    Inject<IWorldGlobeSystem> _globeSystem;
};

} // namespace game
