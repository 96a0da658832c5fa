/*
 * Makes each user call through the factory, fills in its parameters and sends it with the caller's
 * actions. Register and Login go through Enter, which announces the loaded user after a success
 * and passes on two codes after a failure. The remaining calls go through Send, which passes on
 * the error code alone.
 */
#include "game/base/server/CallUserController.h"

#include "game/base/data/authentication/IAuthenticationSystem.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/user/CallResolveAttribution.h"
#include "game/base/data/user/UserEvents.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/LoginCalls.h"
#include "game/base/server/calls/ResourceCalls.h"
#include "game/base/server/calls/UserCalls.h"
#include "game/base/server/errors/ErrorHandler.h"
#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"

namespace game {
namespace {

constexpr const char* RegisterAttempt = "TRY_REGISTER";
constexpr const char* StartingGift = "START";

// The failure lambda copies `onFail` and uses nothing of the controller, so it is sent as unowned.
// Lambdas that do use the controller are passed together with `this` instead.
void Send(CallBase& call, Action<> onOk, Action<int> onFail) {
    call.Call(Unowned(onOk), Unowned([onFail](CallBase& failed) { onFail(failed.errorCode); }));
}

} // namespace

DESCRIBE(CallUserController) {
    INJECT(dispatcher, _analyticsProvider, _attribution, _callFactory, _authenticationSystem, _sendTrace, _staticModel,
           _player);
}

void CallUserController::SetIgnoreSessionIncreaseFlag(bool ignoreSessionIncrease) {
    IgnoreSessionIncrease = ignoreSessionIncrease;
}

void CallUserController::Register(Action<> actionRegisterCompleted, FailedAction actionRegisterFailed,
                                  const GeoIpResult& geoData) {
    // Both trackers hear of the attempt before the call is even made, so attempts that fail are
    // counted too.
    _analyticsProvider->SendEventToAppsflyer(DesignEvent(RegisterAttempt, {}, {}, 0.0f));
    _sendTrace->SendTrace(RegisterAttempt);

    const Ref<CallUserRegister> call = _callFactory->Create<CallUserRegister>();
    call->SetOrigin(geoData.country);
    call->SetAppsFlyerId(_attribution->GetAppsFlyerId());
    // The network and the id in it are set together or not at all; a player who is not
    // authenticated registers without them.
    if (_authenticationSystem->IsAuthenticated()) {
        call->SetSocialNetworkId(_authenticationSystem->GetUserId());
        call->SetSocialNetwork("GooglePlay");
    }
    // Tracking reads the player's id and balances, which are there only once the call has
    // succeeded, and it runs before the caller's action can change them.
    const auto onRegistered = [this, actionRegisterCompleted] {
        TrackRegister();
        actionRegisterCompleted();
    };
    Enter(*call, {this, onRegistered}, actionRegisterFailed);
}

void CallUserController::Login(Action<> actionLoginCompleted, FailedAction actionLoginFailed,
                               const GeoIpResult& geoData) {
    const Ref<CallUserLogin> call = _callFactory->Create<CallUserLogin>();
    call->SetOrigin(geoData.country);
    // Reads the flag and clears it in one step, so it holds for one login even if that fails:
    // after the flag is set, the first Login sends true and a second try sends false.
    call->SetIgnoreSessionIncrease(std::exchange(IgnoreSessionIncrease, false));
    Enter(*call, actionLoginCompleted, actionLoginFailed);
}

void CallUserController::Enter(CallUserRegisterLoginBase& call, Action<> onEntered, FailedAction onFailed) {
    // The caller's action comes first, so listeners to EventUserLoaded find its work already done.
    // For a registration the order is tracking, the caller's action, then this event.
    const auto onOk = [this, onEntered] {
        onEntered();
        dispatcher->Notify(EventUserLoaded{});
    };
    call.Call({this, onOk}, Unowned([onFailed](CallBase& failed) { onFailed(failed.result, failed.errorCode); }));
}

// Reports the starting balances as gifts and then the registration itself. Going by the static
// model's resources, it skips those the player has no balance for and those at zero: with balances
// of 100 and 0 and a third missing, one event goes out, for 100.
void CallUserController::TrackRegister() {
    for (const std::string& resourceId : _staticModel->Resources()) {
        const Ref<UserResource> balance = _player->Resources().GetOr(resourceId);
        if (balance && balance->Value() > 0) {
            _analyticsProvider->SendEvent(ResourceEvent(ResourceEvent::EType::Addition, StartingGift, StartingGift,
                                                        balance->Value(), resourceId));
        }
    }
    // The id is set before the completion event is sent, so the provider already knows the player
    // by then.
    _analyticsProvider->SetUserId(_player->id_user);
    _analyticsProvider->SendEvent(CompleteRegistrationEvent());
}

void CallUserController::ChangeNick(const std::string& newNick, Action<> actionOk, Action<int> actionFail) {
    const Ref<CallUpdateNick> call = _callFactory->Create<CallUpdateNick>();
    call->SetNick(newNick);
    Send(*call, actionOk, actionFail);
}

void CallUserController::ChangeAvatar(const std::string& newAvatar, Action<> actionOk, Action<int> actionFail) {
    const Ref<CallChangeAvatar> call = _callFactory->Create<CallChangeAvatar>();
    call->SetAvatar(newAvatar);
    // The change is tracked only when the server has accepted it, and before the caller hears of
    // it.
    const auto onChanged = [this, actionOk] {
        _analyticsProvider->SendEvent(DesignEvent("PLAYER:AVATAR_CHANGE"));
        actionOk();
    };
    Send(*call, {this, onChanged}, actionFail);
}

void CallUserController::FillWarehouse(const std::string& resource, Action<> onOk, Action<int> onFail) {
    const Ref<CallUserFillWarehouse> call = _callFactory->Create<CallUserFillWarehouse>();
    call->SetResource(resource);
    Send(*call, onOk, onFail);
}

void CallUserController::ConvertResource(const std::string& resource, int amount, Action<> onOk, Action<int> onFail) {
    const Ref<CallUserConvertResource> call = _callFactory->Create<CallUserConvertResource>();
    call->SetResource(resource);
    call->SetAmount(amount);
    Send(*call, onOk, onFail);
}

void CallUserController::ResolveAttribution(Action<> onOk, Action<int> onFail) {
    const Ref<CallResolveAttribution> call = _callFactory->Create<CallResolveAttribution>();
    // The id is asked for again here and not remembered from the registration.
    call->SetAppsFlyerId(_attribution->GetAppsFlyerId());
    Send(*call, onOk, onFail);
}

} // namespace game
