#pragma once

#include "game/Game.h"

namespace game::modules {

/// The prestige of one island.
class PrestigeModel : public virtual Object {};

} // namespace game::modules
