/*
 * Turns a click on the support button into a mailto link whose body already names the player, the
 * device and the game version. Subject and body pass through EscapeURL before they enter the link.
 * The PopupsSystem method that opens the popup is defined here too.
 */
#include "game/features/settings/ui/FAQPopup.h"

#include "game/base/data/settings/GameSettings.h"
#include "game/base/data/user/UserModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "platform/device/Device.h"

namespace game {
namespace {

constexpr const char* Subject = "Galvora Manager, support";
constexpr size_t RuleLength = 53;

} // namespace

DESCRIBE(FAQPopup) {
    INJECT(_userModel, _gameSettings);
    FIELDS(_supportAddress);
    METHODS(OnSupportButtonClicked);
}

void PopupsSystem::ShowFAQPopup() {
    ShowPopup(_uiSystem->GetMenu<FAQPopup>());
}

void FAQPopup::OnSupportButtonClicked() {
    using platform::Device;
    // The empty lines leave room for the player's text above the rule of dashes.
    const std::string body =
        fmt::format("\n \n \n \n\n{}\nUser id: {}\n Nick: {}\n Platform: {}\n Device: {}\n Version: {}",
                    std::string(RuleLength, '-'), _userModel->id_user, _userModel->nick.Value(),
                    Device::OperatingSystem(), Device::Model(), ToText(_gameSettings->APP_VERSION));
    Device::OpenUrl(fmt::format("mailto:{}?subject={}&body={}", _supportAddress, EscapeURL(Subject), EscapeURL(body)));
}

std::string FAQPopup::EscapeURL(std::string_view text) {
    std::string escaped;
    for (const char letter : text) {
        // std::isalnum needs the unsigned value, since a negative char is outside its range. A
        // line break becomes %0A, and an & in the nick becomes %26, so it can't end the body
        // early.
        const auto byte = static_cast<unsigned char>(letter);
        const bool isPlain = std::isalnum(byte) || std::string_view("-_.").find(letter) != std::string_view::npos;
        escaped += isPlain ? std::string(1, letter) : fmt::format("%{:02X}", byte);
    }
    return escaped;
}

} // namespace game
