#pragma once

#include "game/Game.h"

namespace game {

class IslandModel;
class MarketModel;

// What a quest counts can come to an end: a finished park has no ride level left to buy, and one whose vaults have been
// switched off has none to empty. Nobody can be asked for more of it then.

/// Whether a statistic can still grow on an island, now or after its next expansion.
bool IsWithinReach(const std::string& statistic, const IslandModel& island);

/// Whether it can on any island that the player has come to. What is bought on an event's island does not count.
bool IsWithinReach(const std::string& statistic, const MarketModel& park);

} // namespace game
