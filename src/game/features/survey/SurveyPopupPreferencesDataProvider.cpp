/*
 * Marks shown surveys in the device's preferences, one key for each survey id.
 */
#include "game/features/survey/SurveyPopupPreferencesDataProvider.h"

#include "platform/device/Preferences.h"

namespace game {

namespace {

// Part of each stored key: with another value the old marks would not be found, and seen surveys
// could come back.
constexpr const char* ShownKeyPrefix = "09c2b96940bb34854021f2ef50135157";

} // namespace

void SurveyPopupPreferencesDataProvider::MarkAsShown(const std::string& surveyPopupPrefix) {
    platform::Preferences::SetInt(ShownKeyPrefix + surveyPopupPrefix, 1);
}

bool SurveyPopupPreferencesDataProvider::AlreadyShown(const std::string& surveyPopupPrefix) const {
    return platform::Preferences::GetInt(ShownKeyPrefix + surveyPopupPrefix) == 1;
}

} // namespace game
