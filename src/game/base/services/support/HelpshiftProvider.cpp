/*
 * Keeps the support kit installed, signed in and supplied with the push token, and opens its
 * screens. The set-up runs on injection and again before each screen, so that the screen opens
 * with the current player id and the last stored token. Tokens and messages that arrive in between
 * come through the two cloud events subscribed in OnInject.
 */
#include "game/base/services/support/HelpshiftProvider.h"

#include "engine/scene/Assets.h"
#include "game/base/data/push/FirebaseMessagingController.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/services/support/HelpshiftSettings.h"
#include "platform/device/Preferences.h"
#include "platform/kits/SupportKit.h"

namespace game {

using platform::CloudServices;
using platform::SupportKit;

DESCRIBE(HelpshiftProvider) {
    INJECT(_userModel);
}

void HelpshiftProvider::OnInject() {
    // Loaded before ConfigureUser, which reads the settings.
    _settings = Assets::Settings<HelpshiftSettings>();
    ConfigureUser();
    CloudServices::Default().tokenReceived.Add({this, &HelpshiftProvider::OnTokenReceived});
    CloudServices::Default().messageReceived.Add({this, &HelpshiftProvider::OnMessageReceived});
}

void HelpshiftProvider::ShowConversation() {
    ConfigureUser();
    SupportKit::ShowConversation(_settings->ScreenConfiguration());
}

void HelpshiftProvider::ShowFAQS(const std::string& section) {
    ConfigureUser();
    if (section.empty()) {
        SupportKit::ShowQuestions(_settings->ScreenConfiguration());
    } else {
        SupportKit::ShowQuestionSection(section, _settings->ScreenConfiguration());
    }
}

void HelpshiftProvider::ConfigureUser() const {
    SupportKit::Install(_settings->androidAppId, _settings->domainName, _settings->InstallConfiguration());
    SupportKit::Login({{"userId", _userModel->id_user}, {"userName", _userModel->id_user}});
    // The stored token covers one that came before this object subscribed; an empty one is not
    // registered.
    const std::string token = platform::Preferences::GetString(FirebaseMessagingController::LAST_TOKEN_KEY);
    if (!token.empty()) {
        SupportKit::RegisterPushToken(token);
    }
}

void HelpshiftProvider::OnTokenReceived(const std::string& token) {
    SupportKit::RegisterPushToken(token);
}

void HelpshiftProvider::OnMessageReceived(const platform::PushMessage& message) {
    // The event carries push messages of other origins too, and those are not passed to the kit.
    if (message.GetOr("origin") != "helpshift") {
        return;
    }
    platform::KitValues data;
    for (const auto& [key, value] : message) {
        data.Add(key, value);
    }
    SupportKit::HandlePush(data);
}

} // namespace game
