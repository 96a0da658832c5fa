#pragma once

#include "game/Game.h"

namespace game::ui {

/// Decides what the HUD shows.
class IMainMenuUIService : public virtual Object {
public:
    virtual bool ShouldShowDiscoveryPoints() const = 0;
    virtual bool ShouldShowPrestigeCoins() const = 0;
    virtual bool ShouldShowArcadeCenter() const = 0;
};

} // namespace game::ui
