#pragma once

#include "game/Game.h"

namespace game::modules {

/// The current island's prestige.
class IPrestigeService : public virtual Object {
public:
    virtual double GetPrestigeMultiplier() const = 0;
};

} // namespace game::modules
