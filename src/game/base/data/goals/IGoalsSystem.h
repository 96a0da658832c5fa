#pragma once

#include "game/Game.h"

namespace game {

/// Goals that the server hears of once for each install.
class IGoalsSystem : public virtual Object {
public:
    /// False when the goal had been reached before.
    virtual bool Reach(const std::string& goalId) = 0;
    virtual bool HasReached(const std::string& goalId) const = 0;
};

} // namespace game
