/*
 * Holds what a survey leaves behind: a mark on the device that it was shown, and its events in
 * analytics. Both go by the survey id that the caller passes in.
 */
#include "game/features/survey/SurveyPopupServices.h"

#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "platform/device/Preferences.h"

namespace game {

namespace {

// Must stay the same between releases, or the marks already stored are no longer found.
constexpr const char* ShownKeyPrefix = "09c2b96940bb34854021f2ef50135157";

} // namespace

void SurveyPopupPreferencesDataProvider::MarkAsShown(const std::string& surveyPopupPrefix) {
    platform::Preferences::SetInt(ShownKeyPrefix + surveyPopupPrefix, 1);
}

bool SurveyPopupPreferencesDataProvider::AlreadyShown(const std::string& surveyPopupPrefix) const {
    // Only the 1 that `MarkAsShown` writes counts as shown.
    return platform::Preferences::GetInt(ShownKeyPrefix + surveyPopupPrefix) == 1;
}

DESCRIBE(SurveyPopupAnalyticsService) {
    INJECT(_analyticsProvider);
}

void SurveyPopupAnalyticsService::SendShownAnalytic(const std::string& surveyPrefix) {
    _analyticsProvider->SendEvent(DesignEvent(surveyPrefix, {}, {"Survey", "Shown"}));
}

void SurveyPopupAnalyticsService::SendOptionSelectedAnalytic(const std::string& surveyPrefix,
                                                             const std::string& option) {
    // With the survey in the path, an option name used in two surveys can still be told apart.
    _analyticsProvider->SendEvent(DesignEvent(option, {}, {"Survey", surveyPrefix, "Option selected"}));
}

} // namespace game
