#pragma once

#include "game/Game.h"

namespace game {

class Menu;
class UISystem;

/// Shows a menu now, or in the first frame in which the stack takes it. For a menu whose closing something waits for:
/// the stack refuses the second menu of a frame, and that wait would never end.
void InsistOnMenu(UISystem& ui, Menu& menu);

} // namespace game
