#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;

/// Ends at the end of the first frame in which no menu is open, not even one that is still sliding in or out.
Routine MenusClosed(Ref<GalvoraUISystem> uiSystem);

} // namespace game
