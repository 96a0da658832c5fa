#pragma once

#include "game/Game.h"

namespace game {

class ServerTimeController;
class UserModel;

/// Who would be asked.
class ISurveyPopupUserDataProvider : public virtual Object {
public:
    virtual std::string Country() const = 0;
    /// The whole days since the first session.
    virtual int GameplayDay() const = 0;
};

class GalvoraSurveyPopupUserDataProvider : public ISurveyPopupUserDataProvider {
public:
    static void Describe(Type<GalvoraSurveyPopupUserDataProvider>& type);

    std::string Country() const override;
    int GameplayDay() const override;

private:
    Inject<UserModel> _userModel;
    Inject<ServerTimeController> _serverTimeController;
};

/// For a game without surveys.
class DummySurveyPopupUserDataProvider : public GalvoraSurveyPopupUserDataProvider {
public:
    std::string Country() const override { return "TT"; }
};

} // namespace game
