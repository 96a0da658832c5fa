/*
 * Sends an event to both kits unless the preference of the same name already holds 1, and sets
 * that mark after both have been called.
 */
#include "game/features/boosters/FirstUse.h"

#include "platform/device/Preferences.h"
#include "platform/kits/AnalyticsKit.h"
#include "platform/kits/AttributionKit.h"

namespace game {

void ReportFirstUse(const std::string& eventName) {
    if (platform::Preferences::GetInt(eventName) == 1) {
        return;
    }
    platform::AnalyticsKit::LogEvent(eventName);
    platform::AttributionKit::SendEvent(eventName);
    platform::Preferences::SetInt(eventName, 1);
}

} // namespace game
