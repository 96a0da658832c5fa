#pragma once

#include "game/Game.h"

namespace game {

/// A source of the current time.
class ITimeProvider : public virtual Object {
public:
    /// Whole seconds since 1970.
    virtual int Time() const = 0;
};

} // namespace game
