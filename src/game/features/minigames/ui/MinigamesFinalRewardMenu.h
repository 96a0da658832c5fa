#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace game {

/// Announces the last reward of an event, which is claimed when this closes.
class MinigamesFinalRewardMenu : public PopupMenu {};

} // namespace game
