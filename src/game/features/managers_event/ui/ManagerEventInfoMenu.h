#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace game {

/// Explains the managers event. It is all layout.
class ManagerEventInfoMenu : public MarketMenu {};

} // namespace game
