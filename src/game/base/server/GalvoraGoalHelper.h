#pragma once

#include "engine/core/locale/Format.h"
#include "game/Game.h"

namespace game {

/// The names of the park's goals on the server.
struct GalvoraGoalHelper {
    static constexpr const char* GAL_VORA_REACHED_GOAL = "REACH_ISLAND_{0}";

    static std::string GetReachedIslandGoal(const std::string& islandId) {
        return Format(GAL_VORA_REACHED_GOAL, islandId);
    }
};

} // namespace game
