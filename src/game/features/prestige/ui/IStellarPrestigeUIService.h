#pragma once

#include "game/Game.h"

namespace game {

/// What the menus ask about the stellar prestige.
class IStellarPrestigeUIService : public virtual Object {
public:
    virtual bool ShouldShowPrestigeAlert() const = 0;
};

} // namespace game
