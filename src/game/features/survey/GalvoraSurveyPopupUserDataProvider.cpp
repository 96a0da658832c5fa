/*
 * Reads the user's country and works out the gameplay day from the user model and the server's
 * clock.
 */
#include "game/features/survey/GalvoraSurveyPopupUserDataProvider.h"

#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/time/TimeUtils.h"
#include "game/base/server/ServerTimeController.h"

namespace game {

DESCRIBE(GalvoraSurveyPopupUserDataProvider) {
    INJECT(_userModel, _serverTimeController);
}

REGISTER(DummySurveyPopupUserDataProvider);

std::string GalvoraSurveyPopupUserDataProvider::Country() const {
    return _userModel->country;
}

int GalvoraSurveyPopupUserDataProvider::GameplayDay() const {
    // The part of a day is dropped: 36 hours after the first session gives 1.
    return (_serverTimeController->Time() - _userModel->first_session) / TimeUtils::SECONDS_IN_DAY;
}

} // namespace game
