/*
 * Supplies the survey's settings through one interface, either from the game's configuration or as
 * empty values. The getters that read the configuration look it up on each call, so they keep no
 * copy that could go stale.
 */
#pragma once

#include "game/base/data/model/ConfigurationStaticModel.h"

namespace game {

class IGameStaticModel;

/// The survey that is on, if any.
class ISurveyPopupConfigProvider : public virtual Object {
public:
    virtual std::string SurveyBaseUrl() const = 0;
    // An empty id means that no survey is on. The id also keys the mark of a shown survey, so a
    // new id can be shown to a player who saw the last one.
    virtual std::string SurveyId() const = 0;
    // The first gameplay day that counts: with 3, a player on day 2 is passed over and one on day
    // 3 is asked.
    virtual int SurveyShowOnDay() const = 0;
    // The user's country must be in it, so an empty list means nobody.
    virtual List<std::string> SurveyShowInCountries() const = 0;
    /// The file names of the answers' pictures.
    virtual List<std::string> SurveyBanners() const = 0;
};

/// Reads the game's configuration.
class GalvoraSurveyPopupConfigProvider : public ISurveyPopupConfigProvider {
public:
    static void Describe(Type<GalvoraSurveyPopupConfigProvider>& type);

    std::string SurveyBaseUrl() const override { return Configuration().survey_base_url; }
    std::string SurveyId() const override { return Configuration().survey_id; }
    int SurveyShowOnDay() const override { return Configuration().survey_show_on_day; }
    List<std::string> SurveyShowInCountries() const override { return Configuration().survey_show_in_countries; }
    List<std::string> SurveyBanners() const override { return Configuration().survey_banners; }

private:
    const ConfigurationStaticModel& Configuration() const;

    Inject<IGameStaticModel> _gameStaticModel;
};

/// For a game without surveys.
class DummySurveyPopupConfigProvider : public ISurveyPopupConfigProvider {
public:
    std::string SurveyBaseUrl() const override { return {}; }
    std::string SurveyId() const override { return {}; }
    int SurveyShowOnDay() const override { return 0; }
    List<std::string> SurveyShowInCountries() const override { return {}; }
    List<std::string> SurveyBanners() const override { return {}; }
};

} // namespace game
