#pragma once

#include "game/boot/splash/BootScreen.h"

namespace engine {
class Label;
}
namespace game {

class IGameStaticModel;
class UserModel;

/// Says why the game cannot start, and lets the player copy what support will ask for.
class LoginErrorPopup : public BootScreen {
public:
    /// The fault is the game's own. No server uses this code.
    static constexpr int StartErrorCode = -3;

    static void Describe(Type<LoginErrorPopup>& type);

    void SetGameData(const Ref<IGameStaticModel>& gameData);
    void SetData(int errorCode);
    std::string GetUserId() const;

private:
    std::string ErrorText() const;
    void OnCopyButtonClicked();

    Inject<UserModel> _userModel;
    Ref<IGameStaticModel> _gameData;
    Ref<Label> _errorLabel;
    Ref<Label> _userIdLabel;
    int _errorCode = 0;
};

} // namespace game
