#pragma once

#include "platform/kits/KitLog.h"

namespace platform {

/// The customer support's kit. The desktop form writes to the `KitLog`, and its screens are a few fixed answers.
class SupportKit {
public:
    static void Install(const std::string& appId, const std::string& domainName, const KitValues& configuration);
    static void Login(const KitValues& user);
    static void RegisterPushToken(const std::string& token);
    static void HandlePush(const KitValues& message);

    static void ShowConversation(const KitValues& configuration);
    static void ShowQuestions(const KitValues& configuration);
    static void ShowQuestionSection(const std::string& section, const KitValues& configuration);

    /// A failing kit opens no screen, and its callers cannot tell.
    static void SetIsFailing(bool isFailing);
};

} // namespace platform
