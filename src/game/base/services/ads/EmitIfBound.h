#pragma once

#include "game/Game.h"

namespace game {

/// Each format's controller reports to a service, which reacts for the game and then passes the step on with this.
template <class Emitter, class Method, class... Arguments>
void EmitIfBound(const Inject<Emitter>& emitter, Method method, const Arguments&... arguments) {
    if (emitter) {
        ((*emitter).*method)(arguments...);
    }
}

} // namespace game
