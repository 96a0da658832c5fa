#pragma once

#include "game/Game.h"

namespace game {

/// Tells the analytics what kind of player this is.
class IGameAnalyticsCustomDimensionsService : public virtual Object {
public:
    /// Whether they have bought the ads away.
    virtual void UpdateDimension01() = 0;

    /// How far they have come.
    virtual void UpdateDimension02() = 0;

    /// Whether they own the pass of the running event.
    virtual void UpdateDimension03() = 0;
};

} // namespace game
