#pragma once

#include "game/Game.h"

namespace game {

/// Sets how the events' lists are kept up to date.
class RotatingEventsSettings : public virtual Object {
public:
    static void Describe(Type<RotatingEventsSettings>& type);

    int checkListWaitTime = 0; ///< In seconds.
};

} // namespace game
