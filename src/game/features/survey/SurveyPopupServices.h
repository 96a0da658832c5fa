/*
 * Declares what is remembered and what is reported of a survey, each as an interface with one
 * implementation. The memory goes to the device's preferences and needs nothing injected, while
 * the reports go through the analytics provider. `SurveyPopupSystem` uses both with the same
 * survey id.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IAnalyticsProvider;

/// Remembers on the device which surveys have been shown.
class ISurveyPopupLocalPersistentDataProvider : public virtual Object {
public:
    // Call it only once the survey is on screen, as a marked survey is not offered again.
    virtual void MarkAsShown(const std::string& surveyPopupPrefix) = 0;
    virtual bool AlreadyShown(const std::string& surveyPopupPrefix) const = 0;
};

class SurveyPopupPreferencesDataProvider : public ISurveyPopupLocalPersistentDataProvider {
public:
    void MarkAsShown(const std::string& surveyPopupPrefix) override;
    bool AlreadyShown(const std::string& surveyPopupPrefix) const override;
};

/// Reports a survey, and its answer.
class ISurveyPopupAnalyticsService : public virtual Object {
public:
    virtual void SendShownAnalytic(const std::string& surveyPrefix) = 0;
    // Comes after the thanks, not at the moment of the tap.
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
