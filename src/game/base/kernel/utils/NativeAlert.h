#pragma once

#include "game/Game.h"

namespace game {

/// The system's own dialogs. This platform shows none: each is answered at once with its affirmative button's text.
class NativeAlert {
public:
    using Answer = Action<const std::string&>;

    static void ShowDisconnectionAlert(const Answer& callback);
    static void ShowQuitAlert(const Answer& callback);
    static void ShowAlert(const std::string& title, const std::string& message, const std::string& button,
                          const Answer& callback);
    static void ShowAlert(const std::string& title, const std::string& message, const std::string& accept,
                          const std::string& cancel, const Answer& callback);

    /// No callback is ever left waiting, so there is none to forget.
    static void ClearAlertCallback(const Answer& callback) {}
};

} // namespace game
