#pragma once

#include "game/Game.h"

namespace game {

/// Lets a developer jump to an evolution.
class ParkEvolutionUtility : public virtual Object {};

} // namespace game
