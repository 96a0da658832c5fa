/*
 * Gives the survey its facts: the settings from the game's configuration, and the user's country
 * and gameplay day. Each is read from the injected services at the time of the call.
 */
#include "game/features/survey/SurveyPopupProviders.h"

#include "game/base/data/model/ConfigurationStaticModel.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/server/ServerTimeController.h"

namespace game {

namespace {

constexpr int DaySeconds = 86400;

} // namespace

DESCRIBE(GalvoraSurveyPopupConfigProvider) {
    INJECT(_gameStaticModel);
}

const ConfigurationStaticModel& GalvoraSurveyPopupConfigProvider::Configuration() const {
    return *_gameStaticModel->GetConfiguration();
}

DESCRIBE(GalvoraSurveyPopupUserDataProvider) {
    INJECT(_userModel, _serverTimeController);
}

REGISTER(DummySurveyPopupUserDataProvider);

std::string GalvoraSurveyPopupUserDataProvider::Country() const {
    return _userModel->country;
}

int GalvoraSurveyPopupUserDataProvider::GameplayDay() const {
    // Days run from the moment of the first session, not from midnight: 47 hours later is 169200 /
    // 86400, cut to 1.
    return (_serverTimeController->Time() - _userModel->first_session) / DaySeconds;
}

} // namespace game
