/*
 * Decides whether analytics are sent. Release builds always send them, and debug builds only if
 * the matching setting is on.
 */
#include "game/services/analytics/AnalyticsSettings.h"

#include "game/kernel/diagnostics/Debug.h"

namespace game::services {

DESCRIBE(AnalyticsSettings) {
    FIELDS(_analyticsInDevelopmentEnabled, _testPurchaseAnalyticsEnabled);
}

bool AnalyticsSettings::AreAnalyticsEnabled() const {
    return !Debug::IsDebugBuild() || _analyticsInDevelopmentEnabled;
}

// Has a switch of its own, so a debug build can report events while test purchases stay out, or
// the reverse.
bool AnalyticsSettings::AreTestPurchaseAnalyticsEnabled() const {
    return !Debug::IsDebugBuild() || _testPurchaseAnalyticsEnabled;
}

} // namespace game::services
