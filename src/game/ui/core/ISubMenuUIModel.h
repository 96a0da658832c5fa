#pragma once

#include "game/Game.h"

namespace game::ui {

/// Marks what a sub-menu can be given to show.
class ISubMenuUIModel : public virtual Object {};

} // namespace game::ui
