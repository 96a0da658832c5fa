#pragma once

#include "game/Game.h"

// The events of the app's own life.
namespace game {

/// The player is logged in, or has just registered.
struct LoginOkEvent {};

/// The server refused the login or the registration, or could not be reached.
struct LoginErrorEvent {
    int result = 0;
    int errorCode = 0;
};

struct GameGoesToBackgroundEvent {};
struct GameReturnsFromBackgroundEvent {};

} // namespace game
