/*
 * Signs the player in before the login, and completes on success, failure or time-out, whichever
 * comes first. After a sign-in that came in time, it keeps listening for the login, then asks the
 * server about the account's link and creates one if there is none. The object therefore still has
 * work to do after the task has completed.
 */
#include "game/base/data/authentication/TaskAuthenticate.h"

#include "game/base/data/authentication/IAuthenticationSystem.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/bus/AppEvents.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/CoreServerSettings.h"
#include "game/base/server/calls/UserCalls.h"
#include "platform/device/Preferences.h"

namespace game {

using platform::Preferences;

namespace {

constexpr const char* HasTriedKey = "HasTriedAuthentication";

} // namespace

DESCRIBE(TaskAuthenticate) {
    INJECT(_authenticateSystem, _staticModel, _userModel, _callFactory, _messageBus, serverSettings);
    FIELDS(TIME_OUT);
}

void TaskAuthenticate::DoStart() {
    // ShouldSignIn has to come last, because it records a try and must not do so when another
    // condition rules the sign-in out.
    if (!_staticModel->LocalUserId().empty() || serverSettings->AvoidSocialLinking() || !ShouldSignIn()) {
        Complete();
        return;
    }
    // Started first, because Authenticate may answer before it returns, and FinishSignIn then
    // needs a routine to stop.
    _timeOut = StartRoutine(CompleteAfterTimeOut());
    _authenticateSystem->Authenticate({this, &TaskAuthenticate::OnSignedIn}, {this, &TaskAuthenticate::FinishSignIn});
}

/// A player who has signed in before is signed in again; any other is asked only once.
bool TaskAuthenticate::ShouldSignIn() const {
    const bool hasSignedInBefore = Preferences::GetBool(IAuthenticationSystem::HasBeenAuthenticatedKey);
    if (hasSignedInBefore && !_authenticateSystem->IsAuthenticated()) {
        return true;
    }
    const bool hasTried = Preferences::GetBool(HasTriedKey);
    // Recorded before the answer is known, so a refusal or a time-out uses up the single try as
    // well.
    Preferences::SetBool(HasTriedKey, true);
    return !hasTried;
}

Routine TaskAuthenticate::CompleteAfterTimeOut() {
    co_await Seconds(TIME_OUT);
    Complete();
}

void TaskAuthenticate::OnSignedIn() {
    // An answer after the time-out is dropped, and with it the linking, since nothing then listens
    // for the login.
    if (!completed) {
        _messageBus->Subscribe<LoginOkEvent>({this, &TaskAuthenticate::OnLoginOk});
        FinishSignIn();
    }
}

void TaskAuthenticate::FinishSignIn() {
    if (!completed) {
        _timeOut.Stop();
        Complete();
    }
}

void TaskAuthenticate::OnLoginOk() {
    // Comes before the checks, so that the subscription also ends when they return early.
    _messageBus->UnSubscribeAll(this);
    if (_userModel->IsUserModelLinked() || !_authenticateSystem->IsAuthenticated()) {
        return;
    }
    const auto call = _callFactory->Create<CallCheckLink>();
    call->SetId(_authenticateSystem->GetUserId());
    call->Call({}, {this, &TaskAuthenticate::OnLinkCheckFailed});
}

void TaskAuthenticate::OnLinkCheckFailed(CallBase& call) {
    // Only a missing link leads to a new one; other errors change nothing.
    if (call.errorCode != ErrorCodes::SocialNetworkLinkDoesNotExist) {
        return;
    }
    const auto link = _callFactory->Create<CallUpdateLink>();
    link->SetIdUser(_userModel->id_user);
    link->SetId(_authenticateSystem->GetUserId());
    link->SetSocialNetwork(_authenticateSystem->SocialNetworkName());
    link->Call();
}

} // namespace game
