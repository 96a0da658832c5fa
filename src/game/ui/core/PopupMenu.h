#pragma once

#include "game/ui/core/Menu.h"

namespace game::ui {

/// A menu that opens over the others.
class PopupMenu : public Menu {};

} // namespace game::ui
