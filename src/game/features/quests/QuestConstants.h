/*
 * Holds the ids by which quests, their rewards and the statistics they count are matched as plain
 * text. Names ending in PREFIX are completed by the functions below, which append a zone, park or
 * island. Code that writes a statistic and code that reads it must build the same string, so a
 * changed value or separator breaks the match without a compile error.
 */
#pragma once

#include "game/Game.h"

namespace game {

/// The names of the park's statistics, and of what quests pay.
struct QuestConstants {
    static constexpr const char* GAME_QUEST_GROUP = "MARKET_QUESTS";
    // MarketQuestsAnalytics treats this group apart: its objectives are sent only while a season
    // pass is active.
    static constexpr const char* TEMPORARY_QUEST_GROUP = "TEMPORARY_QUESTS";
    // Pays money too, but QuestRewardsService takes the sum from the current quest's moneyPrize
    // and not from the template's amount.
    static constexpr const char* VIP_MONEY_REWARD = "vip";
    static constexpr const char* RESOURCE_MONEY = "gold";
    static constexpr const char* RESOURCE_GEMS = "gems";
    static constexpr const char* RESOURCE_SEASON_PASS = "season_pass_points";
    static constexpr const char* RESOURCE_DISCOVERY_POINTS = "discovery_points";
    static constexpr const char* RESOURCE_GACHAPON_TICKETS = "gachapon_tickets";
    static constexpr const char* BUILD_PREFIX = "BUILD_";
    static constexpr const char* REACHLEVEL_PREFIX = "REACHLEVEL_";
    static constexpr const char* LEVEL_UP_PREFIX = "LEVEL_UP_";
    // Begins with LEVEL_UP_PREFIX, so a test for that prefix matches it as well.
    static constexpr const char* LEVEL_UP_ANY_SHOP = "LEVEL_UP_ANY_SHOP";
    static constexpr const char* REACHPARKING_LEVEL = "REACHPARKING_LEVEL";
    static constexpr const char* ATTENDED_CUSTOMERS_PREFIX = "ATTENDEDCUSTOMERS_";
    // Shares its prefix with the statistics of single zones; a zone called "TOTAL" would give the
    // same string.
    static constexpr const char* ATTENDED_CUSTOMERS_TOTAL = "ATTENDEDCUSTOMERS_TOTAL";
    static constexpr const char* TRUCKS_COLLECTED = "TRUCKS_COLLECTED";
    static constexpr const char* REACH_EVOLUTION = "REACH_EVOLUTION";
    static constexpr const char* REACH_MONEY = "REACH_MONEY";
    // Begins with BUILD_PREFIX, so code that tells the two apart by prefix has to try this longer
    // one first.
    static constexpr const char* BUILD_CABIN_PREFIX = "BUILD_CABIN_";
    static constexpr const char* INVESTOR_JONHSON_VIDEOS_WATCHED = "INVESTOR_JONHSON_VIDEOS_WATCHED";
    static constexpr const char* FERRY_VIDEOS_WATCHED = "FERRY_VIDEOS_WATCHED";
    static constexpr const char* INSTANT_ENTRANCE_VIDEOS_WATCHED = "INSTANT_ENTRANCE_VIDEOS_WATCHED";
    static constexpr const char* EXPRESS_RIDE_VIDEOS_WATCHED = "EXPRESS_RIDE_VIDEOS_WATCHED";
    static constexpr const char* VIP_CAMPAIGN_VIDEOS_WATCHED = "VIP_CAMPAIGN_VIDEOS_WATCHED";
    static constexpr const char* X2_BOOSTER_VIDEOS_WATCHED = "X2_BOOSTER_VIDEOS_WATCHED";
    static constexpr const char* USED_BOOSTERS = "USED_BOOSTERS";
    static constexpr const char* USED_TIME_WARPS = "USED_TIME_WARPS";
    static constexpr const char* CUSTOMER_ENTERED = "CUSTOMERS_ENTERED";
    static constexpr const char* PRESTIGE_POINTS = "PRESTIGE_POINTS";
    static constexpr const char* GACHAPON_LAUNCHED = "GACHAPON_LAUNCHED";
    static constexpr const char* QUEST_CLAIMED = "QUEST_CLAIMED";
    static constexpr const char* QUEST_GROUP_REWARD_CLAIMED = "QUEST_GROUP_REWARD_CLAIMED";
    static constexpr const char* VAULTS_COLLECTED = "VAULTS_COLLECTED";
    static constexpr const char* ACCUMULATED_LEVEL_PREFIX = "ACCUMULATED_LEVEL_";
    static constexpr const char* EVENT_PREFIX = "EVENT_";

    static std::string GetBuildStatistic(const std::string& zone) { return BUILD_PREFIX + zone; }
    static std::string GetBuildInParkStatistic(const std::string& zone, const std::string& park) {
        // Zone "shop" in park "main" gives "BUILD_shop_main". Both parts keep their case, unlike
        // the island ids below.
        return GetBuildStatistic(zone) + "_" + park;
    }
    static std::string GetReachLevelStatistic(const std::string& zone) { return REACHLEVEL_PREFIX + zone; }
    static std::string GetReachLevelInParkStatistic(const std::string& zone, const std::string& park) {
        return GetReachLevelStatistic(zone) + "_" + park;
    }
    static std::string GetAccumulatedLevelStatistic(const std::string& zone) { return ACCUMULATED_LEVEL_PREFIX + zone; }
    static std::string GetLevelUpStatistic(const std::string& zone) { return LEVEL_UP_PREFIX + zone; }
    static std::string GetAttendedCustomerStatistic(const std::string& zone) {
        return ATTENDED_CUSTOMERS_PREFIX + zone;
    }
    static std::string GetBuildCabinStatistic(const std::string& zone) { return BUILD_CABIN_PREFIX + zone; }
    static std::string GetReachParkingLevelStatistic(const std::string& islandId) {
        // The main island has the bare name and others get a suffix: "main" gives
        // "REACHPARKING_LEVEL", "desert" gives "REACHPARKING_LEVEL_DESERT". The brackets make the
        // right side a std::string first; without them two C strings would be added, which does
        // not compile.
        return islandId == "main" ? REACHPARKING_LEVEL : REACHPARKING_LEVEL + ("_" + ToUpper(islandId));
    }
    static std::string GetReachEvolutionInIsland(const std::string& islandId) {
        // Here "main" is no exception and gives "REACH_EVOLUTION_MAIN", which differs from the
        // bare REACH_EVOLUTION.
        return REACH_EVOLUTION + ("_" + ToUpper(islandId));
    }
};

} // namespace game
