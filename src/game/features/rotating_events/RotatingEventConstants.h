#pragma once

#include "game/Game.h"

namespace game {

/// Names that the rotating events share with their tables, the server and the tutorials.
struct RotatingEventConstants {
    // The two tracks of rewards, and the two kinds of quests.
    static constexpr const char* FREE_TIER = "Free";
    static constexpr const char* PREMIUM_TIER = "Premium";

    static constexpr const char* PREMIUM_PASS_RESEARCH_ID = "ROTATING_EVENT_PREMIUM_PASS";
    static constexpr const char* PREMIUM_PASS_IN_APP_ID = "rotating_event_quests_premium_pass";

    /// What an event has paid is reported under this name.
    static constexpr const char* REWARD_CONTEXT = "ROTATING_EVENT";

    // The variables with which a tester shortens the wait for new quests.
    static constexpr const char* TEST_ENABLED_ID = "RE_TEST_ENABLED";
    static constexpr const char* TEST_NEW_QUEST_RATE_ID = "RE_TEST_NEW_QUEST_RATE";
    static constexpr const char* TEST_GENERATION_OFFSET_ID = "RE_TEST_GENERATION_OFFSET";

    static constexpr const char* PRIZE_TYPE_BOOSTER = "booster";
    static constexpr const char* PRIZE_TYPE_GACHA = "Gacha";
    static constexpr const char* PRIZE_TYPE_ITEM = "items";
    static constexpr const char* PRIZE_TYPE_RESEARCH = "PremiumResearch";
    static constexpr const char* PRIZE_TYPE_RESOURCE = "RESOURCES";
    static constexpr const char* PRIZE_TYPE_GENERATOR_MANAGER = "GENERATOR_MANAGER";
    static constexpr const char* PRIZE_TYPE_TOKEN_ENTITY = "TOKEN_ENTITY";

    /// An event's tutorials start only while more than these seconds remain.
    static constexpr int MIN_FINISH_TIME_TO_START_TUTORIALS = 180;
};

} // namespace game
