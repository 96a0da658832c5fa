/*
 * Answers each alert before the call returns. The two named alerts fetch their localized texts and
 * hand them to an overload of `ShowAlert`, which passes the button's text to the callback. Whoever
 * compares that answer must therefore use the localized text, not its key.
 */
#include "game/base/kernel/utils/NativeAlert.h"

#include "engine/core/locale/Localization.h"

namespace game {

void NativeAlert::ShowDisconnectionAlert(const Answer& callback) {
    ShowAlert(Localization::Get("UI_DISCONNECTION_ALERT_TITLE"), Localization::Get("UI_DISCONNECTION_ALERT_MESSAGE"),
              Localization::Get("UI_DISCONNECTION_ALERT_RETRY_BUTTON"), callback);
}

void NativeAlert::ShowQuitAlert(const Answer& callback) {
    ShowAlert(Localization::Get("UI_QUIT_ALERT_TITLE"), Localization::Get("UI_QUIT_ALERT_MESSAGE"),
              Localization::Get("UI_QUIT_ALERT_POSITIVE_BUTTON"), Localization::Get("UI_QUIT_ALERT_NEGATIVE_BUTTON"),
              callback);
}

void NativeAlert::ShowAlert(const std::string& title, const std::string& message, const std::string& button,
                            const Answer& callback) {
    callback(button);
}

void NativeAlert::ShowAlert(const std::string& title, const std::string& message, const std::string& accept,
                            const std::string& cancel, const Answer& callback) {
    // `cancel` is not reported, so a quit alert comes back as accepted.
    callback(accept);
}

} // namespace game
