#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;
class MarketMenu;

/// Opens a menu, or uncovers it where it already lies open under others. Two menus that lead to each other need this:
/// the stack refuses a menu that it holds.
void BringToFront(GalvoraUISystem& ui, MarketMenu& menu, bool uncoversInstantly = false);

} // namespace game
