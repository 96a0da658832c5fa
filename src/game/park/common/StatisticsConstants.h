#pragma once

#include "engine/core/locale/Format.h"
#include "game/Game.h"

namespace game {

/// Names, and pieces of names, of the park's statistics.
struct StatisticsConstants {
    static constexpr const char* TOTAL_ACHIEVED_PREFIX = "TOTAL_ACHIEVED_";
    static constexpr const char* REACHLEVEL_PREFIX = "REACHLEVEL_";
    static constexpr const char* MANAGER_ISLAND_PROGRESS = "MANAGER_ISLAND_PROGRESS";
    static constexpr const char* REACH_PARK = "REACH_PARK";
    static constexpr const char* PARK_WELCOME_DONE_FORMAT = "{0}_PARK_WELCOME_DONE";
    static constexpr const char* REACH_LEVEL_SUFFIX = "_REACH_LEVEL";

    /// Below 0 from when the island is bought until its greeting has been closed.
    static std::string ParkWelcomeDone(const std::string& islandId) {
        return Format(PARK_WELCOME_DONE_FORMAT, islandId);
    }
    static constexpr double WelcomeOwed = -1;
};

} // namespace game
