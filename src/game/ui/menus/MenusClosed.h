#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;

/// Ends at the end of the first frame in which no menu is open, or might be about to take the place of another.
Routine MenusClosed(Ref<GalvoraUISystem> uiSystem);

} // namespace game
