/*
 * Starts the cloud services and passes the device's push token to the server. Initialize checks
 * the dependencies and turns on analytics if they are available, while the token listeners wait
 * for a login or a token request on the message bus. When a token has to be sent, it goes out with
 * the device's language, and the outcome of that call decides what is remembered in the
 * preferences.
 */
#include "game/base/data/push/FirebaseMessagingController.h"

#include "game/base/data/settings/GameSettings.h"
#include "game/base/kernel/bus/AppEvents.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/UserCalls.h"
#include "platform/device/Device.h"
#include "platform/device/Preferences.h"
#include "platform/kits/CloudServices.h"

namespace game {

using platform::CloudServices;
using platform::Preferences;

DESCRIBE(FirebaseMessagingController) {
    INJECT(_gameSettings, _callFactory, _messageBus);
}

DESCRIBE(FirebaseInstaller) {
    FIELDS(firebaseMessagingController);
}

void FirebaseMessagingController::Initialize(const Action<>& next) {
    // The node has to outlive scene changes, because the bus and the cloud services call back into
    // this component.
    Scenes::KeepAcrossLoads(GetNode());
    const auto onChecked = [this, next](CloudServices::Status status) {
        if (status == CloudServices::Status::Available) {
            InitAnalytics();
            CloudServices::Default().SetUncaughtExceptionsFatal(true);
        } else {
            Debug::LogErrorFormat("The push and analytics services cannot start: status {}", static_cast<int>(status));
        }
        // Runs after a failed check too, so that startup continues without push and analytics.
        next();
    };
    CloudServices::Default().CheckDependencies({this, onChecked});

    // Dropping earlier subscriptions first keeps a second Initialize from handling each event
    // twice.
    _messageBus->UnSubscribeAll(this);
    _messageBus->Subscribe<LoginOkEvent>({this, &FirebaseMessagingController::InitializePushManager});
    _messageBus->Subscribe<EventRequestToken>({this, &FirebaseMessagingController::InitializePushManager});
}

void FirebaseMessagingController::InitAnalytics() {
    CloudServices& services = CloudServices::Default();
    services.SetCollectionEnabled(true);
    services.SetUserProperty(CloudServices::SignUpMethodProperty, "Google");
    services.SetUserId(platform::Device::UniqueId());
    services.LogEvent(CloudServices::LoginEvent);
}

void FirebaseMessagingController::InitializePushManager() {
    // The exchange returns the old flag, false on the first call and true afterwards, so a login
    // followed by a token request adds the listeners once.
    if (std::exchange(_initialized, true)) {
        return;
    }
    CloudServices::Default().tokenReceived.Add({this, &FirebaseMessagingController::OnTokenReceived});
    CloudServices::Default().messageReceived.Add({this, &FirebaseMessagingController::OnMessageReceived});
}

void FirebaseMessagingController::OnTokenReceived(const std::string& token) {
    const float version = _gameSettings->APP_VERSION;
    if (!Preferences::GetString(LAST_TOKEN_KEY).empty() && Preferences::GetFloat(LAST_TOKEN_VERSION, -1) == version) {
        return;
    }
    // Runs only when the call succeeds. A failed call deletes the stored token instead, so the
    // check above lets the next token through.
    const auto remember = [token, version] {
        Preferences::SetFloat(LAST_TOKEN_VERSION, version);
        Preferences::SetString(LAST_TOKEN_KEY, token);
    };
    const auto call = _callFactory->Create<CallUserUpdateToken>();
    call->SetLanguage(platform::Device::SystemCulture().EnglishLanguageName());
    call->SetToken(token);
    call->Call(Unowned(remember), [] { Preferences::DeleteKey(LAST_TOKEN_KEY); });
}

void FirebaseMessagingController::OnDestroy() {
    if (_messageBus) {
        _messageBus->UnSubscribeAll(this);
    }
}

} // namespace game
