#pragma once

#include "game/Game.h"

namespace game {

/// A reply has filled the user's model.
struct EventUserLoaded {};

/// The server has refused a change that the game had already made. The game restarts to read its state again.
struct SyncErrorEvent {
    int ErrorCode = 0;
};

} // namespace game
