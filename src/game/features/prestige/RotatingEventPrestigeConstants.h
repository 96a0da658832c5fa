#pragma once

#include "game/features/figures/PremiumResearchStaticModel.h"

namespace game {

/// The names under which prestige and the visits to an event island are sold, counted and reported.
struct RotatingEventPrestigeConstants {
    // The two bonus researches, and the articles that sell their levels.
    static constexpr eResearchType PRESTIGE_BONUS_MULTIPLIER_RESEARCH_TYPE =
        eResearchType::ROTATING_EVENT_PRESTIGE_MULTIPLIER;
    static constexpr const char* PRESTIGE_BONUS_MULTIPLIER_RESEARCH_ID = "ROTATING_EVENT_PRESTIGE_MULTIPLIER";
    static constexpr const char* IN_GAME_BONUS_ID_FORMAT = "rotating_event_prestige_multiplier_lvl_{0}";
    static constexpr eResearchType PRESTIGE_POINTS_MULTIPLIER_RESEARCH_TYPE =
        eResearchType::ROTATING_EVENT_PRESTIGE_POINTS_MULTIPLIER;
    static constexpr const char* PRESTIGE_POINTS_MULTIPLIER_RESEARCH_ID = "ROTATING_EVENT_PRESTIGE_POINTS_MULTIPLIER";
    static constexpr const char* IN_GAME_POINTS_ID_FORMAT = "rotating_event_prestige_points_multiplier_lvl_{0}";

    static constexpr const char* PRICE_FREE_UNIQUE_OBJECTIVE = "price_progress_free";
    static constexpr const char* PRICE_PREMIUM_UNIQUE_OBJECTIVE = "price_progress_premium";
    static constexpr const char* ENTER_EVENT_UNIQUE_OBJECTIVE = "event_entered";
    static constexpr const char* EARN_POINTS_UNIQUE_OBJECTIVE = "event_earn_points";
    static constexpr const char* PRESTIGE_UNIQUE_OBJECTIVE = "event_prestige";

    static constexpr const char* PRESTIGE_COUNT_STATISTIC = "prestige_count";
    static constexpr const char* ROTATING_EVENT_ENTER_STATISTIC = "rotating_event_entered";
};

} // namespace game
