#pragma once

#include "game/Game.h"

namespace game {

/// Marks what a sub-menu can be given to show.
class ISubMenuUIModel : public virtual Object {};

} // namespace game
