#pragma once

#include "game/Game.h"

// The pages on which a menu can be opened. They stand apart so that opening a menu does not need the menu's header.
namespace game::ui {

enum class eOfficeManagerTab { Buildings, Stats };

enum class eGeneratorManagersSubMenu { LIST, LEGENDARY, EVENT };

/// The pages of a rotating event's progress.
enum class eSubmenuType { REWARDS, TASKS };

} // namespace game::ui
