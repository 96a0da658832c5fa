/*
 * Answers whether analytics may report: outside a debug build the answer is yes whatever the flags
 * say, and in one the matching flag decides.
 */
#include "game/base/services/analytics/AnalyticsSettings.h"

#include "game/base/kernel/diagnostics/Debug.h"

namespace game {

DESCRIBE(AnalyticsSettings) {
    FIELDS(_analyticsInDevelopmentEnabled, _testPurchaseAnalyticsEnabled);
}

bool AnalyticsSettings::AreAnalyticsEnabled() const {
    return !Debug::IsDebugBuild() || _analyticsInDevelopmentEnabled;
}

bool AnalyticsSettings::AreTestPurchaseAnalyticsEnabled() const {
    return !Debug::IsDebugBuild() || _testPurchaseAnalyticsEnabled;
}

} // namespace game
