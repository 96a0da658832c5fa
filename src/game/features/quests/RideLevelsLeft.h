#pragma once

#include "game/Game.h"

namespace game {

class IslandModel;
class MarketModel;

// A finished park has no ride level left to buy, so nobody can be asked to.

/// Whether an island has a ride to level up, now or after its next expansion.
bool HasRideLevelsLeft(const IslandModel& island);

/// Whether any island that the player has come to has one. What is bought on an event's island does not count.
bool HasRideLevelsLeft(const MarketModel& park);

} // namespace game
