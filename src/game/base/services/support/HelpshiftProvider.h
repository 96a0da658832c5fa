#pragma once

#include "game/base/services/support/IHelpSystem.h"
#include "platform/kits/CloudServices.h"

namespace game {

class HelpshiftSettings;
class UserModel;

/// Signs the player in to the support service, opens its screens, and hands it the push messages that are its own.
class HelpshiftProvider : public IHelpProviderService {
public:
    static void Describe(Type<HelpshiftProvider>& type);

    void OnInject() override;
    void ShowConversation() override;
    void ShowFAQS() override { ShowFAQS(""); }

    /// An empty section shows them all.
    void ShowFAQS(const std::string& section);

private:
    void ConfigureUser() const;
    void OnTokenReceived(const std::string& token);
    void OnMessageReceived(const platform::PushMessage& message);

    Inject<UserModel> _userModel;
    Ref<HelpshiftSettings> _settings;
};

} // namespace game
