#pragma once

#include "game/Game.h"

namespace game {

/// Dims one piece of a chest that the player has not picked. The kinds are components for the chest's prefab.
class IPirateChestDarkenerComponent : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void SetDarkened(bool darkened) = 0;
};

} // namespace game
