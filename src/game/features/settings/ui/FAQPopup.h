#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace game {

class GameSettings;
class UserModel;

/// Answers the common questions, and starts an e-mail to support.
class FAQPopup : public PopupMenu {
public:
    static void Describe(Type<FAQPopup>& type);

    /// With a space as "%20", since mail programs do not read "+" as one.
    static std::string EscapeURL(std::string_view text);

private:
    void OnSupportButtonClicked();

    Inject<UserModel> _userModel;
    Inject<GameSettings> _gameSettings;
    std::string _supportAddress;
};

} // namespace game
