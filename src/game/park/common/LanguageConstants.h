/*
 * Names the tables in which the game's texts are kept and the keys of single texts inside them.
 * The two groups are independent: a key here does not say which table holds it, so the caller has
 * to pair them. The values are keys and not words to show, so a change here needs the same change
 * in the tables, or the lookup no longer finds its text. Two of the entries are patterns that must
 * be filled in before they are keys at all.
 */
#pragma once

#include "game/Game.h"

namespace game {

/// The tables of texts, and the keys that several menus use.
struct LanguageConstants {
    // Tables.
    static constexpr const char* SHEET_UI = "UI";
    // The tables from here on are named after a subject; as with the keys, the text must match the
    // table's name exactly.
    static constexpr const char* SHEET_QUEST = "QUEST";
    static constexpr const char* SHEET_SHOPS = "SHOPS";
    static constexpr const char* SHEET_COMMON = "COMMON";
    static constexpr const char* SHEET_PRODUCTS = "PRODUCTS";
    static constexpr const char* SHEET_EVOLUTIONS = "EVOLUTIONS";
    static constexpr const char* SHEET_ISLANDS = "ISLANDS";
    static constexpr const char* SHEET_RESEARCHES = "RESEARCHES";
    static constexpr const char* SHEET_COLLECTIONS = "COLLECTIONS";
    static constexpr const char* SHEET_RESOURCES = "RESOURCES";
    static constexpr const char* SHEET_BONUSES = "BONUSES";
    static constexpr const char* SHEET_MINIGAMES = "MINIGAMES";

    // Keys.
    static constexpr const char* KEY_LEVEL_FORMAT = "CM_LEVEL_FORMAT";
    // One of two complete keys without the UI_ prefix, the other being CM_LEVEL_FORMAT, so code
    // that builds or checks keys cannot take the prefix for granted.
    static constexpr const char* KEY_OPERATION_FAILED_DESC = "ERROR_DESCRIPTION";
    // A pattern for a key and not a key itself: fill in {0} first, then look up the result. With 3
    // it becomes UI_SCOREBOARD_3_TITLE, so each value that can be filled in needs its own entry in
    // the table.
    static constexpr const char* SCOREBOARD_RANKING_PLACE_TITLE_KEY_TITLE = "UI_SCOREBOARD_{0}_TITLE";
    // Fill this with the same value as the title pattern, so that the two texts belong together: 3
    // gives UI_SCOREBOARD_3_INFO.
    static constexpr const char* SCOREBOARD_RANKING_PLACE_INFO_KEY_TITLE = "UI_SCOREBOARD_{0}_INFO";
    // From here on the text is the constant's name with UI_ in place of KEY_, so
    // KEY_LEVEL_SHORT_FORMAT stands for UI_LEVEL_SHORT_FORMAT. Keep new keys to this pattern, so
    // that a key seen in a table leads back to its constant.
    static constexpr const char* KEY_LEVEL_SHORT_FORMAT = "UI_LEVEL_SHORT_FORMAT";
    static constexpr const char* KEY_MAX_REACHED = "UI_MAX_REACHED";
    static constexpr const char* KEY_MAX = "UI_MAX";
    // The keys that end in FORMAT contain no placeholder themselves, unlike the two scoreboard
    // patterns above. Look them up as they are; any filling in is done on the text that comes
    // back.
    static constexpr const char* KEY_NEW_QUESTS_TIME_FORMAT = "UI_NEW_QUESTS_TIME_FORMAT";
    static constexpr const char* KEY_RANKING_YOUR_POSITION = "UI_RANKING_YOUR_POSITION";
    static constexpr const char* KEY_RANKING_TOP = "UI_RANKING_TOP";
    static constexpr const char* KEY_QUEST_EVENT_TITLE = "UI_QUEST_EVENT_TITLE";
    static constexpr const char* KEY_WEEKDAY_EVENT_TITLE = "UI_WEEKDAY_EVENT_TITLE";
    static constexpr const char* KEY_EXPIRES_IN = "UI_EXPIRES_IN";
    static constexpr const char* KEY_BONUS_LEVEL_INFO_LOCKED_FORMAT = "UI_BONUS_LEVEL_INFO_LOCKED_FORMAT";
    static constexpr const char* KEY_CAMPAIGN_DESCRIPTION = "UI_CAMPAIGN_DESCRIPTION";
    static constexpr const char* KEY_FREE = "UI_FREE";
    static constexpr const char* KEY_MISSING_RESOURCES_FORMAT = "UI_MISSING_RESOURCES_FORMAT";
    static constexpr const char* KEY_NOT_ENOUGH_RESOURCES_TITLE_FORMAT = "UI_NOT_ENOUGH_RESOURCES_TITLE_FORMAT";
    static constexpr const char* KEY_DIRECTOR_BENEFIT_QUEST_EVENT_WELCOME = "UI_DIRECTOR_BENEFIT_QUEST_EVENT_WELCOME";
    // The welcome key above is this one with an ending added, yet they are separate entries, and
    // neither stands in for the other.
    static constexpr const char* KEY_DIRECTOR_BENEFIT_QUEST_EVENT = "UI_DIRECTOR_BENEFIT_QUEST_EVENT";
    static constexpr const char* KEY_OPEN_AMOUNT_FORMAT = "UI_OPEN_AMOUNT_FORMAT";
    static constexpr const char* KEY_LABEL_POPUP_TITLE = "UI_LABEL_POPUP_TITLE";
    static constexpr const char* KEY_EVOLUTION_UNLOCKED_EXCLAMATION = "UI_EVOLUTION_UNLOCKED_EXCLAMATION";
    static constexpr const char* KEY_NEW_PARK_STRONG_EXCLAMATION = "UI_NEW_PARK_STRONG_EXCLAMATION";
    static constexpr const char* KEY_NICK_LENGTH = "UI_NICK_LENGTH";
    static constexpr const char* KEY_REWARDS_COLLECTED_FORMAT = "UI_REWARDS_COLLECTED_FORMAT";
    static constexpr const char* KEY_RANKING_RESULT_PRIZE_FORMAT = "UI_RANKING_RESULT_PRIZE_FORMAT";
    // The counterpart of the key above for a result without a prize; the caller has to choose
    // between them before the lookup.
    static constexpr const char* KEY_RANKING_RESULT_NO_PRIZE_FORMAT = "UI_RANKING_RESULT_NO_PRIZE_FORMAT";
    static constexpr const char* KEY_NEED_MANAGER_LEVEL = "UI_NEED_MANAGER_LEVEL";
    static constexpr const char* KEY_CAPACITY_UPGRADE_LEVEL_FORMAT = "UI_CAPACITY_UPGRADE_LEVEL_FORMAT";
    static constexpr const char* KEY_UNLOCK_BUFF_BONUS_LEVEL_REQUIREMENT = "UI_UNLOCK_BUFF_BONUS_LEVEL_REQUIREMENT";
    static constexpr const char* KEY_WORLD_EVOLUTION_ELSEWHERE_FORMAT = "UI_WORLD_EVOLUTION_ELSEWHERE_FORMAT";
    static constexpr const char* KEY_WORLD_EVOLUTION_LOCKED_FORMAT = "UI_WORLD_EVOLUTION_LOCKED_FORMAT";
    static constexpr const char* KEY_WORLD_ISLAND_LOCKED_FORMAT = "UI_WORLD_ISLAND_LOCKED_FORMAT";
    static constexpr const char* KEY_WORLD_MAP_ISLAND_PARK_FORMAT = "UI_WORLD_MAP_ISLAND_PARK_FORMAT";
    static constexpr const char* KEY_LEGENDARY_MANAGER_AT_LEVEL_FORMAT = "UI_LEGENDARY_MANAGER_AT_LEVEL_FORMAT";
    static constexpr const char* KEY_MORE_QUESTS_COOLDOWN = "UI_MORE_QUESTS_COOLDOWN";
    static constexpr const char* KEY_QUESTS_RESET_FORMAT = "UI_QUESTS_RESET_FORMAT";
    static constexpr const char* KEY_SEASON_PASS_OFFER_PURCHASE_END = "UI_SEASON_PASS_OFFER_PURCHASE_END";
    static constexpr const char* KEY_SEASON_PASS_OFFER_PURCHASE_ENGAGED = "UI_SEASON_PASS_OFFER_PURCHASE_ENGAGED";
    static constexpr const char* KEY_RIDE_MANAGER = "UI_RIDE_MANAGER";
    static constexpr const char* KEY_LEGENDARY_MANAGER = "UI_LEGENDARY_MANAGER";
    static constexpr const char* KEY_STARS_CAPACITY_FORMAT = "UI_STARS_CAPACITY_FORMAT";
    // Long and short forms are separate entries, as with KEY_LEVEL_FORMAT and
    // KEY_LEVEL_SHORT_FORMAT, so a change of wording has to be made in both.
    static constexpr const char* KEY_STARS_CAPACITY_SHORT_FORMAT = "UI_STARS_CAPACITY_SHORT_FORMAT";
    static constexpr const char* KEY_NEW_ORDERS_COOLDOWN_INFO_FORMAT = "UI_NEW_ORDERS_COOLDOWN_INFO_FORMAT";
    // The five order titles from here on have matching INFO keys further down, in the same order:
    // speed, star generation, fill vault, improve capacity and complete confirmation. Add or
    // remove a title together with its info.
    static constexpr const char* KEY_ORDER_BOOSTER_SPEED_TITLE = "UI_ORDER_BOOSTER_SPEED_TITLE";
    static constexpr const char* KEY_ORDER_BOOSTER_STAR_GENERATION_TITLE = "UI_ORDER_BOOSTER_STAR_GENERATION_TITLE";
    static constexpr const char* KEY_ORDER_BOOSTER_FILL_VAULT_TITLE = "UI_ORDER_BOOSTER_FILL_VAULT_TITLE";
    static constexpr const char* KEY_ORDER_IMPROVE_CAPACITY_TITLE = "UI_ORDER_IMPROVE_CAPACITY_TITLE";
    static constexpr const char* KEY_ORDER_COMPLETE_CONFIRMATION_TITLE = "UI_ORDER_COMPLETE_CONFIRMATION_TITLE";
    static constexpr const char* KEY_SKIP_LEVEL_TITLE = "UI_SKIP_LEVEL_TITLE";
    static constexpr const char* KEY_ORDER_BOOSTER_SPEED_INFO = "UI_ORDER_BOOSTER_SPEED_INFO";
    static constexpr const char* KEY_ORDER_BOOSTER_STAR_GENERATION_INFO = "UI_ORDER_BOOSTER_STAR_GENERATION_INFO";
    static constexpr const char* KEY_ORDER_BOOSTER_FILL_VAULT_INFO = "UI_ORDER_BOOSTER_FILL_VAULT_INFO";
    static constexpr const char* KEY_ORDER_IMPROVE_CAPACITY_INFO = "UI_ORDER_IMPROVE_CAPACITY_INFO";
    static constexpr const char* KEY_ORDER_COMPLETE_CONFIRMATION_INFO = "UI_ORDER_COMPLETE_CONFIRMATION_INFO";
    static constexpr const char* KEY_SPEED_TIME_CONFIRMATION_TITLE = "UI_SPEED_TIME_CONFIRMATION_TITLE";
    static constexpr const char* KEY_SPEED_TIME_CONFIRMATION_INFO = "UI_SPEED_TIME_CONFIRMATION_INFO";
    // Only the title has a preview form here; there is no such key for the info.
    static constexpr const char* KEY_SPEED_TIME_CONFIRMATION_PREVIEW_TITLE = "UI_SPEED_TIME_CONFIRMATION_PREVIEW_TITLE";
    // A key of its own, though the two complete confirmation keys begin with the same words.
    static constexpr const char* KEY_ORDER_COMPLETE = "UI_ORDER_COMPLETE";
    static constexpr const char* KEY_USE_GEMS_TITLE = "UI_USE_GEMS_TITLE";
    // Ends in DESC where the order keys end in INFO, so the second key of a pair cannot be worked
    // out from its title by one rule.
    static constexpr const char* KEY_USE_GEMS_DESC = "UI_USE_GEMS_DESC";
    static constexpr const char* KEY_SWAP_RIDE_INFO_FORMAT = "UI_SWAP_RIDE_INFO_FORMAT";
    static constexpr const char* KEY_TAB_SUBMENU_RANK_FORMAT = "UI_TAB_SUBMENU_RANK_FORMAT";
    static constexpr const char* KEY_NEW_QUESTS_COMING_INFO_FORMAT = "UI_NEW_QUESTS_COMING_INFO_FORMAT";
    static constexpr const char* KEY_QUEST_SET_REWARD_INFO_FORMAT = "UI_QUEST_SET_REWARD_INFO_FORMAT";
    // First place has fixed keys of its own beside the numbered patterns. Filling the title
    // pattern with 1 gives UI_SCOREBOARD_1_TITLE, which is a different entry from this one.
    static constexpr const char* KEY_SCOREBOARD_FIRST_PLACE_TITLE = "UI_SCOREBOARD_FIRST_PLACE_TITLE";
    static constexpr const char* KEY_SCOREBOARD_FIRST_PLACE_INFO = "UI_SCOREBOARD_FIRST_PLACE_INFO";
    static constexpr const char* KEY_SCOREBOARD_PLACE_FORMAT = "UI_SCOREBOARD_PLACE_FORMAT";
    static constexpr const char* KEY_STELLAR_PRESTIGE_CONFIRMATION_INFO = "UI_STELLAR_PRESTIGE_CONFIRMATION_INFO";
    // Also the beginning of the next two keys, so a search for this text finds all three.
    static constexpr const char* KEY_GLOBAL_BONUS = "UI_GLOBAL_BONUS";
    static constexpr const char* KEY_GLOBAL_BONUS_ALL_INCOME = "UI_GLOBAL_BONUS_ALL_INCOME";
    static constexpr const char* KEY_GLOBAL_BONUS_UPGRADE_COST = "UI_GLOBAL_BONUS_UPGRADE_COST";
    static constexpr const char* KEY_ENDS_IN_FORMAT = "UI_ENDS_IN_FORMAT";
    static constexpr const char* KEY_ONLY_FOR_FORMAT = "UI_ONLY_FOR_FORMAT";
    static constexpr const char* KEY_EVOLVE_INCOME_FORMAT = "UI_EVOLVE_INCOME_FORMAT";
    static constexpr const char* KEY_LEVEL_UP_LOCKED_BY_CONSTRUCTION_TIME = "UI_LEVEL_UP_LOCKED_BY_CONSTRUCTION_TIME";
    static constexpr const char* KEY_GET_IT_INSTANTLY_EXCLAMATION = "UI_GET_IT_INSTANTLY_EXCLAMATION";
    // The name and its text stand on separate lines, so a search by line for both together misses
    // this one; the literal is still one unbroken key.
    static constexpr const char* KEY_CONSTRUCTION_COMPLETE_TIME_CONFIRMATION_TITLE =
        "UI_CONSTRUCTION_COMPLETE_TIME_CONFIRMATION_TITLE";
    static constexpr const char* KEY_RIDE_EVOLUTION_NEXT_LEVEL = "UI_RIDE_EVOLUTION_NEXT_LEVEL";
    // Also the beginning of UI_EVOLUTION_UNLOCKED_EXCLAMATION, so replace it as a whole word when
    // renaming.
    static constexpr const char* KEY_EVOLUTION = "UI_EVOLUTION";
};

} // namespace game
