#pragma once

namespace game {

/// The names that the season pass shares with the tables and the analytics.
struct SeasonPassConstants {
    // The kinds of rewards.
    static constexpr const char* PRIZE_TYPE_BOOSTER = "booster";
    static constexpr const char* PRIZE_TYPE_GACHA = "gacha";
    static constexpr const char* PRIZE_TYPE_ITEM = "items";
    static constexpr const char* PRIZE_TYPE_RESEARCH = "research";
    static constexpr const char* PRIZE_TYPE_RESOURCE = "resources";
    static constexpr const char* PRIZE_TYPE_GENERATOR_MANAGER = "GENERATOR_MANAGER";

    /// The article that removes a quest for gems.
    static constexpr const char* SKIP_TEMPORARY_QUEST_INGAME = "skip_temporary_quest";
    /// Says where a purchase or a prize comes from.
    static constexpr const char* CONTEXT = "SEASON_PASS";
    static constexpr const char* ILLUSTRATIONS_FOLDER = "Galvora/Illustrations/DorodeDavurar/";

    // The unique objectives. Their first parameter is the prefix and the season's start.
    static constexpr const char* OBJECTIVE_SEASON_PREFIX = "razuva_zavivav_";
    static constexpr const char* ENTER_SEASON_PASS_UNIQUE_OBJECTIVE = "season_event_entered";
    static constexpr const char* SEASON_PASS_EARN_POINTS = "season_event_earn_points";
    static constexpr const char* SEASON_PASS_PRICE_PROGRESS_FREE = "season_event_price_progress_free";
    static constexpr const char* SEASON_PASS_PRICE_PROGRESS_PREMIUM = "season_event_price_progress_premium";
    static constexpr const char* SEASON_PASS_PRICE_PROGRESS_ELITE = "season_event_price_progress_elite";
    static constexpr const char* SEASON_PASS_EVENT_COMPLETED = "season_event_completed";
};

} // namespace game
