/*
 * Holds target levels as plain data, which ParkEvolutionUtility reads from a JSON file and hands
 * on to managers and researches. The FIELDS lists describe the members to the mapper.
 */
#pragma once

#include "game/Game.h"

namespace game {

/// The levels of managers and premium researches that a tester wants to find at an evolution.
struct ParkConfiguration {
    struct RideBonus {
        static void Describe(Type<RideBonus>& type) {
            FIELDS(speedIncreaseLevel, incomeIncreaseLevel, levelUpPriceReductionLevel, managerLevel);
        }

        int speedIncreaseLevel = 0;
        int incomeIncreaseLevel = 0;
        int levelUpPriceReductionLevel = 0;
        // A floor for the ride's manager: one at level 2 with 5 here is raised three times, one at
        // 7 is left alone.
        int managerLevel = 0;
    };

    struct GlobalBonus {
        static void Describe(Type<GlobalBonus>& type) {
            FIELDS(vipMoneyLevel, animatorBurgerLevel, islandPrestigeCostReductionLevel,
                   funCastlePrestigeMultiplierLevel);
        }

        int vipMoneyLevel = 0;
        int animatorBurgerLevel = 0;
        int islandPrestigeCostReductionLevel = 0;
        int funCastlePrestigeMultiplierLevel = 0;
    };

    static void Describe(Type<ParkConfiguration>& type) { FIELDS(RIDES_BONUS, GLOBAL_BONUS); }

    // A file without an object under this name does not count as a configuration.
    Map<std::string, RideBonus> RIDES_BONUS; ///< By ride.
    GlobalBonus GLOBAL_BONUS;
};

} // namespace game
