#pragma once

#include "game/park/ui/world/IWorldToUIService.h"

namespace engine {
class Camera;
}

namespace game {

/// Finds the beach's things on the screen.
class PiratesWorldToUIService : public IWorldToUIService {
public:
    explicit PiratesWorldToUIService(Camera& camera);

    Vec2 ConvertToScreenSpaceUiPosition(Vec3 worldPosition) const override;

private:
    Weak<Camera> _worldCamera;
};

} // namespace game
