/*
 * Turns an error code into a text for the player, shows it with an id, and puts both on the
 * clipboard on request. SetGameData has to come before SetData, because the id and the text for a
 * banned user may be read from the game data.
 */
#include "game/boot/splash/LoginErrorPopup.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/user/UserModel.h"
#include "game/boot/saves/SaveSystem.h"
#include "platform/device/Device.h"

namespace game {
namespace {

constexpr int BANNED_USER_ERROR_CODE = 6;
constexpr int PROXY_ERROR_CODE = 7;

constexpr const char* LOGIN_ERROR_DESC_FORMAT_TEMPLATE = "UI_LOGIN_ERROR_FORMAT_DESC";
constexpr const char* LOGIN_CONNECTION_ERROR_DESC = "UI_CONNECTION_ERROR";
constexpr const char* BANNED_USER_DESC_FORMAT_TEMPLATE = "UI_BANNED_USER_FORMAT_DESC";
constexpr const char* PROXY_ERROR_DESC = "UI_PROXY_ERROR_DESC";

} // namespace

DESCRIBE(LoginErrorPopup) {
    INJECT(_userModel);
    FIELDS(_errorLabel, _userIdLabel);
    METHODS(OnCopyButtonClicked);
}

void LoginErrorPopup::SetGameData(const Ref<IGameStaticModel>& gameData) {
    _gameData = gameData;
}

void LoginErrorPopup::SetData(int errorCode) {
    // Stored first, since ErrorText reads the field rather than the argument, and the copy button
    // needs the code again later.
    _errorCode = errorCode;
    _errorLabel->SetText(ErrorText());
    _userIdLabel->SetText("Id: " + GetUserId());
}

std::string LoginErrorPopup::ErrorText() const {
    switch (_errorCode) {
    case PROXY_ERROR_CODE:
        return Localization::Get(PROXY_ERROR_DESC);
    case BANNED_USER_ERROR_CODE:
        return Localization::GetFormatted(BANNED_USER_DESC_FORMAT_TEMPLATE, _gameData->LocalUserId());
    case SaveSystem::ForeignSaveErrorCode:
        return Localization::Get("UI_FOREIGN_SAVE_DESC");
    case StartErrorCode:
        return Localization::Get("UI_START_ERROR_DESC");
    default:
        // A code without a text of its own is shown as a number: 42 gives the connection message,
        // a line break, and the format text filled with 42.
        return Localization::Get(LOGIN_CONNECTION_ERROR_DESC) + "\n" +
               Localization::GetFormatted(LOGIN_ERROR_DESC_FORMAT_TEMPLATE, _errorCode);
    }
}

// The id in the user model wins. Before a login has filled it, the local id stands in, and if that
// is empty too, a fixed text does, so the result is never empty.
std::string LoginErrorPopup::GetUserId() const {
    if (!_userModel->id_user.empty()) {
        return _userModel->id_user;
    }
    const std::string localId = _gameData->LocalUserId();
    return localId.empty() ? "Non-Registered User" : localId;
}

void LoginErrorPopup::OnCopyButtonClicked() {
    platform::Device::SetClipboard(Format("Error code: {0} User Id: {1}", _errorCode, GetUserId()));
}

} // namespace game
