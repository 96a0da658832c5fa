#pragma once

#include "game/Game.h"

namespace game {

class GeneratorControllerCommon;
class MarketSystem;

/// The first ride of the island whose vault the player has to empty by hand, unless it is being rebuilt. Empty when
/// there is none.
Ref<GeneratorControllerCommon> FindFirstRideWithManualVault(const MarketSystem& market);

} // namespace game
