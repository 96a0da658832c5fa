#pragma once

#include "game/Game.h"

namespace game {

/// Where the camera looks, and how closely, while a building's menu is open.
class ZoomPoint : public Component {
public:
    static void Describe(Type<ZoomPoint>& type);

    Vec3 position() const { return GetNode().Position(); }
    float zoom() const { return _zoom; }

private:
    float _zoom = 0.5f;
};

} // namespace game
