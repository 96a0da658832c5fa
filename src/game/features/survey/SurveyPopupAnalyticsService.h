/*
 * Declares the reporting of a survey, with one implementation that passes events to the injected
 * analytics provider.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IAnalyticsProvider;

/// Reports a survey, and its answer.
class ISurveyPopupAnalyticsService : public virtual Object {
public:
    // `SurveyPopupSystem` calls this only after the menu says that it has shown the survey.
    virtual void SendShownAnalytic(const std::string& surveyPrefix) = 0;
    // The option is the name of the tapped picture's sprite.
    virtual void SendOptionSelectedAnalytic(const std::string& surveyPrefix, const std::string& option) = 0;
};

class SurveyPopupAnalyticsService : public ISurveyPopupAnalyticsService {
public:
    static void Describe(Type<SurveyPopupAnalyticsService>& type);

    void SendShownAnalytic(const std::string& surveyPrefix) override;
    void SendOptionSelectedAnalytic(const std::string& surveyPrefix, const std::string& option) override;

private:
    Inject<IAnalyticsProvider> _analyticsProvider;
};

} // namespace game
