#pragma once

#include "game/Game.h"

namespace game {

struct MinigamesConstants {
    // The templates. The first names only the arcade's page of the info menu.
    static constexpr const char* GENERAL_ID = "GENERAL";
    static constexpr const char* DUCKS_ID = "DUCKS";
    static constexpr const char* PIRATES_ID = "PIRATES";
    static constexpr const char* PACHINKO_ID = "PACHINKO";

    // Objectives of the analytics.
    static constexpr const char* MINIGAME_TICKET_SPENT_KEY = "minigame_ticket_spent";
    static constexpr const char* MINIGAME_REWARD_CLAIMED_KEY = "minigame_tier_completed";
    static constexpr const char* MINIGAME_ENTER_KEY = "minigame_enter";

    static constexpr const char* GeneralTickets = "minigames_tickets";
    /// The flying points, and what the cache holds of them.
    static constexpr const char* ProgressKey = "minigames_progress";
    /// The price of a power-up that does not exist.
    static constexpr int NoPowerupCost = std::numeric_limits<int>::max();
    /// Where a minigame stands in the world, out of the park's sight.
    static constexpr Vec3 StagePosition{-1000, 0, 0};
};

} // namespace game
