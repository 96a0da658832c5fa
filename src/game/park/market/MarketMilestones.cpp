/*
 * Reports a player's progress to outside services and remembers in Preferences what has been sent.
 * A reached level or evolution is turned into a name, the name is looked up as a flag, and the
 * event goes out only if the flag is unset; the flag is written after the sending. Generator
 * levels and evolutions share one helper that picks from a list of goals, while an island's level
 * builds its own flag and reaches the social service too.
 */
#include "game/park/market/MarketMilestones.h"

#include "engine/core/locale/Format.h"
#include "platform/device/Preferences.h"
#include "platform/kits/AnalyticsKit.h"
#include "platform/kits/AttributionKit.h"
#include "platform/kits/SocialKit.h"

namespace game {

namespace {

using platform::Preferences;

constexpr const char* REACHPARKING_LEVEL = "REACHPARKING_LEVEL_{0}";
constexpr const char* REACHLEVEL_ROLLER_COASTER = "REACHLEVEL_ROLLER_COASTER_{0}";
constexpr const char* REACH_EVOLUTION = "REACH_EVOLUTION_{0}";

constexpr const char* LEVEL_ACHIEVED_PREFS_PREFIX = "LEVEL_ACHIEVED_";
constexpr const char* APPSFLYER_LEVEL_ACHIEVED_EVENT = "af_level_achieved";
constexpr const char* APPSFLYER_LEVEL_PARAM = "af_level";
constexpr const char* FACEBOOK_LEVEL_ACHIEVED_EVENT = "fb_mobile_level_achieved";
constexpr const char* FACEBOOK_LEVEL_PARAM = "fb_level";

void SendFirstNewGoal(const char* nameFormat, std::span<const int> goals, int reached) {
    for (int goal : goals) {
        const std::string name = Format(nameFormat, goal);
        // The event name doubles as the Preferences key, so a changed format string would send old
        // goals again. If level 250 is the first report, this call sends goal 100, the next one
        // sends 200, and 500 waits until it is reached.
        if (reached >= goal && !Preferences::GetBool(name)) {
            platform::AnalyticsKit::LogEvent(name);
            platform::AttributionKit::SendEvent(name);
            Preferences::SetBool(name, true);
            return;
        }
    }
}

} // namespace

void MarketMilestones::OnGeneratorLevelReached(const std::string& zone, int level) {
    if (zone == ParkingZone) {
        SendFirstNewGoal(REACHPARKING_LEVEL, std::array{PARKING_LEVEL_GOAL}, level);
    } else if (zone == RollerCoasterZone) {
        SendFirstNewGoal(REACHLEVEL_ROLLER_COASTER, ROLLER_COASTER_LEVEL_GOAL, level);
    }
}

void MarketMilestones::OnEvolutionReached(int evolution) {
    SendFirstNewGoal(REACH_EVOLUTION, REACH_EVOLUTION_GOAL, evolution);
}

void MarketMilestones::SendLevelAchieved(int islandIndex, int evolution) {
    // Both arguments count from zero: island 0 at evolution 2 becomes "1_3", with the flag
    // LEVEL_ACHIEVED_1_3.
    const std::string level = fmt::format("{}_{}", islandIndex + 1, evolution + 1);
    const std::string flag = LEVEL_ACHIEVED_PREFS_PREFIX + level;
    if (Preferences::GetBool(flag)) {
        return;
    }
    platform::AttributionKit::SendEvent(APPSFLYER_LEVEL_ACHIEVED_EVENT, {{APPSFLYER_LEVEL_PARAM, level}});
    platform::SocialKit::LogAppEvent(FACEBOOK_LEVEL_ACHIEVED_EVENT, std::nullopt, {{FACEBOOK_LEVEL_PARAM, level}});
    Preferences::SetBool(flag, true);
}

} // namespace game
