#pragma once

#include "game/Game.h"

namespace game {

/// The steps of a player's progress that the analytics, attribution and social services hear of once on each device.
class MarketMilestones {
public:
    static constexpr int PARKING_LEVEL_GOAL = 10;
    static constexpr std::array ROLLER_COASTER_LEVEL_GOAL{100, 200, 500};
    static constexpr std::array REACH_EVOLUTION_GOAL{1, 2};

    static constexpr const char* RollerCoasterZone = "ROLLER_COASTER";
    static constexpr const char* ParkingZone = "PARKING";

    // Each sends the first goal that has been reached and not yet sent, and no more than that one.
    static void OnGeneratorLevelReached(const std::string& zone, int level);
    static void OnEvolutionReached(int evolution);

    /// The services count an island's evolutions as levels, from "1_1" on.
    static void SendLevelAchieved(int islandIndex, int evolution);
};

} // namespace game
