/*
 * Records the calls to the support kit in the log, and opens the same help screen for
 * conversations, questions and sections alike. The arguments reach the log but not the screen. The
 * failing flag, kept per run, affects that screen alone: logins and pushes are logged either way.
 */
#include "platform/kits/SupportKit.h"

#include "engine/core/Engine.h"
#include "platform/kits/KitScreens.h"

namespace platform {

namespace {

struct SupportKitState {
    bool isFailing = false;
};

void ShowHelpScreen() {
    // The caller has logged its request by now, so a failing kit leaves two entries, the second
    // being this one.
    if (engine::PerRun<SupportKitState>().isFailing) {
        KitLog::Write("support.Unreachable");
        return;
    }
    KitDialog::Show("SupportScreen");
}

} // namespace

void SupportKit::Install(const std::string& appId, const std::string& domainName, const KitValues& configuration) {
    KitLog::Write("support.Install", {appId, domainName, ToJsonObject(configuration)});
}

void SupportKit::Login(const KitValues& user) {
    KitLog::Write("support.Login", {ToJsonObject(user)});
}

void SupportKit::RegisterPushToken(const std::string& token) {
    // Whoever has the token can send to this device, so it stays out of the log.
    KitLog::Write("support.RegisterPushToken");
}

void SupportKit::HandlePush(const KitValues& message) {
    KitLog::Write("support.HandlePush", {ToJsonObject(message)});
}

void SupportKit::ShowConversation(const KitValues& configuration) {
    KitLog::Write("support.ShowConversation", {ToJsonObject(configuration)});
    ShowHelpScreen();
}

void SupportKit::ShowQuestions(const KitValues& configuration) {
    KitLog::Write("support.ShowQuestions", {ToJsonObject(configuration)});
    ShowHelpScreen();
}

void SupportKit::ShowQuestionSection(const std::string& section, const KitValues& configuration) {
    KitLog::Write("support.ShowQuestionSection", {section, ToJsonObject(configuration)});
    ShowHelpScreen();
}

void SupportKit::SetIsFailing(bool isFailing) {
    // Read anew whenever a screen is asked for; setting it does not close one that is already
    // open.
    engine::PerRun<SupportKitState>().isFailing = isFailing;
}

} // namespace platform
