#pragma once

#include "game/Game.h"

namespace game {

struct PiratesConstants {
    // Kinds of the park's pool. A chest's is the prefix and its level's visual.
    static constexpr const char* PIRATES_GAME_VIEW = "PiratesMinigame";
    static constexpr const char* CHEST_VIEW_PREFIX = "PirateChest";

    // The flying points, and what the cache holds of them.
    static constexpr const char* PIRATES_PROGRESS = "pirates_progress";
    static constexpr const char* PIRATES_SAFE_PROGRESS = "pirates_safe_progress";
};

} // namespace game
