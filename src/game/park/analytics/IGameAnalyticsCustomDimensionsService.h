#pragma once

#include "game/Game.h"

namespace game::park {

/// Tells the analytics what kind of player this is: without ads, how far along, with an event pass.
class IGameAnalyticsCustomDimensionsService : public virtual Object {
public:
    virtual void UpdateDimension01() = 0;
    virtual void UpdateDimension02() = 0;
    virtual void UpdateDimension03() = 0;
};

} // namespace game::park
