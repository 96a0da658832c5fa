#pragma once

#include "game/Game.h"

namespace game {

/// Finds the park's things on the screen.
class IWorldToUIService : public virtual Object {
public:
    /// Where the park's camera shows a point, in pixels from the bottom left.
    virtual Vec2 ConvertToScreenSpaceUiPosition(Vec3 worldPosition) const = 0;
};

} // namespace game
