/*
 * Fetches the configuration from the game's static model at each call, for the survey's getters to
 * read.
 */
#include "game/features/survey/GalvoraSurveyPopupConfigProvider.h"

#include "game/base/data/model/IGameStaticModel.h"

namespace game {

DESCRIBE(GalvoraSurveyPopupConfigProvider) {
    INJECT(_gameStaticModel);
}

const ConfigurationStaticModel& GalvoraSurveyPopupConfigProvider::Configuration() const {
    return *_gameStaticModel->GetConfiguration();
}

} // namespace game
