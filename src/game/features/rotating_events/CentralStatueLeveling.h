#pragma once

#include "game/Game.h"

namespace game {

/// The statue of an event island, which grows with the player's progress.
class CentralStatueLeveling : public Component {};

} // namespace game
