#pragma once

#include "game/Game.h"

namespace game {

/// Remembers on the device which surveys have been shown.
class ISurveyPopupLocalPersistentDataProvider : public virtual Object {
public:
    virtual void MarkAsShown(const std::string& surveyPopupPrefix) = 0;
    virtual bool AlreadyShown(const std::string& surveyPopupPrefix) const = 0;
};

class SurveyPopupPreferencesDataProvider : public ISurveyPopupLocalPersistentDataProvider {
public:
    void MarkAsShown(const std::string& surveyPopupPrefix) override;
    bool AlreadyShown(const std::string& surveyPopupPrefix) const override;
};

} // namespace game
