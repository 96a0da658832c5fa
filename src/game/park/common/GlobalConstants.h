/*
 * Gathers texts that would otherwise be repeated across the park: island ids, reasons for a change
 * of currency, analytics event names, tiers and a few single ids. There is no logic; the values
 * matter where other code compares, stores or sends them, so changing a text changes what those
 * places see. Some constants share one text, and such a pair cannot be told apart by value. Two of
 * these pointers compared with == compare addresses, so put one side in a std::string to compare
 * the text.
 */
#pragma once

#include "game/Game.h"

namespace game {

/// The ids and analytics words that the whole park shares.
struct GlobalConstants {
    // Islands.
    static constexpr const char* ISLAND_MAIN = "main";
    static constexpr const char* ISLAND_WATER = "water";
    static constexpr const char* ISLAND_TERROR = "terror";
    static constexpr const char* ISLAND_EVENT = "event";
    // Begins with the text of ISLAND_EVENT, so compare whole ids; a prefix test for that island
    // would match this one too.
    static constexpr const char* ISLAND_EVENT_QUEST = "eventQuest";

    // Why a currency changed or a reward was given.
    static constexpr const char* CHECKOUT_CONTEXT = "CHECKOUT";
    static constexpr const char* IN_APPS_CONTEXT = "IN_APPS";
    static constexpr const char* IN_GAMES_CONTEXT = "IN_GAMES";
    static constexpr const char* TIME_WARP_CONTEXT = "TIME_WARP";
    static constexpr const char* QUEST_CONTEXT = "QUEST";
    static constexpr const char* DAILY_PRIZE_CONTEXT = "DAILY_PRIZE";
    static constexpr const char* WEEKDAY_EVENT_CONTEXT = "WEEKDAY_EVENT";
    static constexpr const char* MARKETING_CONTEXT = "MARKETING";
    static constexpr const char* CONVERSOR_CONTEXT = "CONVERSOR";
    static constexpr const char* GACHA_CONTEXT = "GACHA";
    // Begins with GACHA, as does the text of SUPERVIDEO_GACHA_CONTEXT, so a prefix test for
    // GACHA_CONTEXT would catch all three.
    static constexpr const char* GACHAPON_CONTEXT = "GACHAPON";
    static constexpr const char* MINIGAMES_CONTEXT = "MINIGAMES";
    static constexpr const char* DAILY_VIDEO_CONTEXT = "DAILY_VIDEO";
    static constexpr const char* VIP_CAMPAIGN_CONTEXT = "VIP_CAMPAIGN";
    static constexpr const char* MONEY_VAN_CONTEXT = "MONEY_VAN";
    static constexpr const char* SEASON_PASS_CONTEXT = "SEASON_PASS";
    static constexpr const char* PARKING_CONTEXT = "PARKING";
    static constexpr const char* CLIENT_EXIT_BONUS_CONTEXT = "CLIENT_EXIT_BONUS";
    static constexpr const char* ROTATING_EVENT_CONTEXT = "ROTATING_EVENT";
    static constexpr const char* MANAGER_SPIN_EXTRA_MONEY_CONTEXT = "MANAGER_SPIN_EXTRA_MONEY";
    static constexpr const char* COLLECTIBLE_SPIN_EXTRA_RESOURCE_CONTEXT = "COLLECTIBLE_SPIN_EXTRA_RESOURCE";
    static constexpr const char* RESEARCH_SPIN_EXTRA_MONEY_CONTEXT = "RESEARCH_SPIN_EXTRA_MONEY";
    static constexpr const char* SPIN_CONTEXT = "SPIN";
    static constexpr const char* WELCOME_BACK_CONTEXT = "WELCOME_BACK";
    static constexpr const char* WELCOME_PACK_CONTEXT = "WELCOME_PACK";
    static constexpr const char* MANAGER_TOKENS_CONTEXT = "MANAGER_TOKENS";
    static constexpr const char* DRAFT_BOOSTERS_REROLL_CONTEXT = "DRAFT_BOOSTERS_REROLL";
    static constexpr const char* PREMIUM_RESEARCH_REROLL_CONTEXT = "PREMIUM_RESEARCH_REROLL";
    static constexpr const char* PREMIUM_RESEARCH_CONTEXT = "PREMIUM_RESEARCH";
    static constexpr const char* INTERSTITIALS_CONTEXT = "INTERSTITIALS";
    static constexpr const char* NEW_PIGGY_BANK_CONTEXT = "NEW_PIGGY_BANK";
    // Also the ending of NEW_PIGGY_BANK, so a substring search for this one finds both. The same
    // holds for QUALITY_SEAL and NEW_QUALITY_SEAL.
    static constexpr const char* PIGGY_BANK_CONTEXT = "PIGGY_BANK";
    static constexpr const char* VIDEO_REWARD_CHOICE_CONTEXT = "VIDEO_REWARD_CHOICE";
    static constexpr const char* VIP_CONTEXT = "VIP";
    static constexpr const char* SHOP_CONTEXT = "SHOP";
    static constexpr const char* DRAFT_PREMIUM_RESEARCH_CONTEXT = "DRAFT_PREMIUM_RESEARCH";
    static constexpr const char* NO_ADS_ITEM_CONTEXT = "NO_ADS_ITEM";
    static constexpr const char* NEW_QUALITY_SEAL_CONTEXT = "NEW_QUALITY_SEAL";
    static constexpr const char* QUALITY_SEAL_CONTEXT = "QUALITY_SEAL";
    static constexpr const char* SEASON_SEAL_CONTEXT = "SEASON_SEAL";
    static constexpr const char* CLIENT_SALE_SHOP_CONTEXT = "CLIENT_SALE_SHOP";
    // PREMIUM_GENERATOR_CONTEXT below has this same text, so the two merge wherever only the text
    // is kept.
    static constexpr const char* GENERAL_MANAGER_CONTEXT = "GENERAL_MANAGER";
    static constexpr const char* BOOSTER_VIDEO_PREMIUM_CONTEXT = "BOOSTER_VIDEO_PREMIUM";
    static constexpr const char* SEASON_PASS_PURGE_QUEST_CONTEXT = "SEASON_PASS_PURGE_QUEST";
    static constexpr const char* DRAFT_BOOSTER_CONTEXT = "DRAFT_BOOSTER";
    static constexpr const char* SHOP_BOOSTER_CONTEXT = "SHOP_BOOSTER";
    static constexpr const char* STELLAR_PRESTIGE_MULTIPLIER_CONTEXT = "STELLAR_PRESTIGE_MULTIPLIER";
    static constexpr const char* NEW_MANAGER_PACK_CONTEXT = "NEW_MANAGER_PACK";
    // Written in mixed case, unlike the contexts above; a comparison that minds case needs it
    // exactly so.
    static constexpr const char* INVESTOR_CONTEXT = "Investor";
    // Has the same text as WEEKDAY_EVENT_CONTEXT, so the pass and the event look alike to anything
    // that reads the value.
    static constexpr const char* WEEKDAY_EVENT_PREMIUM_PASS_CONTEXT = "WEEKDAY_EVENT";
    static constexpr const char* MISSING_RESOURCE_CONTEXT = "ADD_MISSING_RESOUCE";
    // Shares its text with ROTATING_EVENT_CONTEXT in the same way.
    static constexpr const char* ROTATING_EVENT_PREMIUM_PASS_CONTEXT = "ROTATING_EVENT";
    static constexpr const char* MIGRATION_CONTEXT = "VERSION_MIGRATION";
    // The colon is part of the text here and in the next constant; code that splits on colons
    // would see two parts, NO_ADS and INVESTOR.
    static constexpr const char* NO_ADS_INVESTOR_CONTEXT = "NO_ADS:INVESTOR";
    static constexpr const char* NO_ADS_SHOP_OFFER_CONTEXT = "NO_ADS:SHOP";
    static constexpr const char* CLIENT_SALE_CONTEXT = "CLIENT_SEAL";
    static constexpr const char* PREMIUM_GENERATOR_CONTEXT = "GENERAL_MANAGER";
    // Lower case, like the quest and item event names below and unlike most of the contexts.
    static constexpr const char* ITEM_EARN_CONTEXT = "item_earn";
    static constexpr const char* SUPERVIDEO_GACHA_CONTEXT = "GACHA_SUPER_VIDEO";

    // Analytics events.
    static constexpr const char* QUEST_CLAIMED_EVENT_NAME = "quest_claimed";
    static constexpr const char* QUEST_SHOWN_EVENT_NAME = "quest_shown";
    // The text says season_event where the constant says season pass, here and in the next one;
    // search for the text when matching a sent event to the code.
    static constexpr const char* SEASON_PASS_QUEST_CLAIMED_EVENT_NAME = "season_event_quest_claimed";
    static constexpr const char* SEASON_PASS_QUEST_SHOWN_EVENT_NAME = "season_event_quest_shown";
    static constexpr const char* TUTORIAL_EVENT_NAME = "TUTORIAL";
    // Starts with the text of TUTORIAL_EVENT_NAME, so tell the two apart by the whole name.
    static constexpr const char* TUTORIAL_STEP_EVENT_NAME = "TUTORIAL_STEP";
    static constexpr const char* ITEM_USED_EVENT_NAME = "item_used";

    // Tiers of passes and offers.
    static constexpr const char* TIER_FREE = "Free";
    static constexpr const char* TIER_PREMIUM = "Premium";
    static constexpr const char* TIER_ELITE = "Elite";
    // The numbered tiers have neither space nor underscore in the text: Tier1, not TIER_1.
    static constexpr const char* TIER_1 = "Tier1";
    static constexpr const char* TIER_2 = "Tier2";
    static constexpr const char* TIER_3 = "Tier3";

    // Other ids.
    static constexpr const char* AFFINITY_BONUS_KEY = "AFFINITY_BONUS_MULTIPLIER";
    // Equal in text to PARKING_CONTEXT but named for another use; with two constants, one can
    // change without the other.
    static constexpr const char* NAVIGATION_TYPE_PARKING = "PARKING";
    static constexpr const char* TICKETS = "TICKETS";
    static constexpr const char* TAG_ARCADE_CENTER = "ArcadeCenter";
    static constexpr const char* GENERATOR_PREMIUM_ID = "VIKING_RIDE";
    static constexpr const char* FAN_PROBABILITY = "FAN_PROBABILITY";
    // Differs from SUPERVIDEO_GACHA_CONTEXT not only by its ending: that text puts the words in
    // another order, GACHA_SUPER_VIDEO.
    static constexpr const char* SUPERVIDEO_GACHA_SPIN_ID = "SUPERVIDEO_GACHA_SPIN";
};

} // namespace game
