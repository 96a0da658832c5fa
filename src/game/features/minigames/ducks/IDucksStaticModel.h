#pragma once

#include "game/Game.h"

namespace game {

/// What the ducks minigame reads of the game's data.
class IDucksStaticModel : public virtual Object {
public:
    /// The points for a hit, by difficulty.
    virtual const List<float>& PointsPerSlotSuccess() const = 0;
};

} // namespace game
