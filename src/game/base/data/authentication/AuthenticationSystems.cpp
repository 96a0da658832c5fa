/*
 * Signs the player in through the platform's account or, in the editor, through configured values,
 * and notes a success in a preference. The platform's answer comes in a callback that sets whether
 * achievements are available, updates the preference, reports to analytics and calls the caller's
 * handler last. Subclasses supply the service's name and may react to a failure.
 */
#include "game/base/data/authentication/AuthenticationSystems.h"

#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "platform/device/Preferences.h"
#include "platform/kits/Achievements.h"
#include "platform/kits/PlayerAccount.h"

namespace game {

using platform::PlayerAccount;
using platform::Preferences;

DESCRIBE(PlatformAuthenticationSystem) {
    INJECT(_analyticsProvider);
}

void PlatformAuthenticationSystem::Authenticate(const Action<std::string>& onSuccess,
                                                const Action<std::string>& onError) {
    const auto onAnswer = [this, onSuccess, onError](bool isSignedIn, const std::string& information) {
        // Set for either answer, so a failed sign-in also turns the achievements off.
        platform::Achievements::SetIsAvailable(isSignedIn);
        if (!isSignedIn) {
            // Runs before onError, so on Android the preference is already cleared when the caller
            // hears of the failure.
            OnSignInFailed();
            Report("Fail");
            onError(information);
            return;
        }
        Preferences::SetBool(HasBeenAuthenticatedKey, true);
        Report("Success");
        onSuccess(GetUserId());
    };
    PlayerAccount::Local().SignIn({this, onAnswer});
}

bool PlatformAuthenticationSystem::IsAuthenticated() const {
    return PlayerAccount::Local().IsSignedIn();
}

std::string PlatformAuthenticationSystem::GetUserId() const {
    return PlayerAccount::Local().Id();
}

void PlatformAuthenticationSystem::Report(const char* outcome) const {
    _analyticsProvider->SendEvent(DesignEvent(outcome, {}, {"Social", ServiceName(), "Authentication"}));
}

// Takes back what a successful sign-in has set. With the preference cleared, TaskAuthenticate no
// longer signs the player in again by itself once its single try is used up.
void AndroidAuthenticationSystem::SignOff() {
    PlayerAccount::Local().SignOut();
    platform::Achievements::SetIsAvailable(false);
    Preferences::SetBool(HasBeenAuthenticatedKey, false);
}

void AndroidAuthenticationSystem::OnSignInFailed() {
    Preferences::SetBool(HasBeenAuthenticatedKey, false);
}

DESCRIBE(EditorAuthenticationSystem) {
    FIELDS(_forcedEditorSocialUserId, _forceEditorSocial);
}

void EditorAuthenticationSystem::Authenticate(const Action<std::string>& onSuccess,
                                              const Action<std::string>& onError) {
    // The configured flag decides, and the handler is called before this method returns, so a
    // caller must be ready for the answer beforehand.
    _authenticated = _forceEditorSocial;
    if (!_authenticated) {
        onError("Force user social is false, so authentication error");
        return;
    }
    Preferences::SetBool(HasBeenAuthenticatedKey, true);
    onSuccess(_forcedEditorSocialUserId);
}

void DIAuthenticationSystemInstaller::InstallBindings(Container& container) {
    container.Bind<IAuthenticationSystem>().To<AndroidAuthenticationSystem>();
}

} // namespace game
