/*
 * Turns the two moments of a survey, its showing and its answer, into design events for the
 * analytics provider.
 */
#include "game/features/survey/SurveyPopupAnalyticsService.h"

#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"

namespace game {

DESCRIBE(SurveyPopupAnalyticsService) {
    INJECT(_analyticsProvider);
}

void SurveyPopupAnalyticsService::SendShownAnalytic(const std::string& surveyPrefix) {
    _analyticsProvider->SendEvent(DesignEvent(surveyPrefix, {}, {"Survey", "Shown"}));
}

void SurveyPopupAnalyticsService::SendOptionSelectedAnalytic(const std::string& surveyPrefix,
                                                             const std::string& option) {
    // The option takes the place that the survey has in the other event, and the survey moves into
    // the path.
    _analyticsProvider->SendEvent(DesignEvent(option, {}, {"Survey", surveyPrefix, "Option selected"}));
}

} // namespace game
