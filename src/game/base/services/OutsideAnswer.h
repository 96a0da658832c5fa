#pragma once

#include "game/Game.h"

namespace game {

/// Waits until the store or an ad network has answered. Either covers the game with a screen of its own, for as long as
/// the player likes. When nothing has covered it for some seconds, the answer is false: then no one should go on
/// waiting, though the screen may still come.
RoutineOf<bool> AwaitOutsideAnswer(std::function<bool()> hasAnswered);

} // namespace game
