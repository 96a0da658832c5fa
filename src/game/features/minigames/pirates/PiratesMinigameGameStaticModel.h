/*
 * A plain data row for one level, filled through the names that Describe registers and read
 * elsewhere through PiratesLevelGameStaticModel.
 */
#pragma once

#include "game/Game.h"

namespace game {

/// One level of the pirates minigame.
class PiratesMinigameGameStaticModel : public virtual Object {
public:
    static void Describe(Type<PiratesMinigameGameStaticModel>& type);

    std::string id;
    int level = 0;
    int chests_amount = 0;
    int skulls_amount = 0;
    int min_points = 0;
    int max_points = 0;
    bool goal_check = false;
    std::string chest_visual;
    int shuffle_cycles = 0;
    float shuffle_cycle_duration = 0;
    // Names of eShuffleAnimation values; a name that does not parse is read as RANDOM.
    Array<std::string> shuffle_animations;
    int shuffle_center_animations = 0;
};

} // namespace game
