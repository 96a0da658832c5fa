#pragma once

#include "game/base/server/CallBase.h"
#include "game/base/server/CallGeoIp.h"

namespace game {

class CallFactory;
class CallUserRegisterLoginBase;
class IAnalyticsAppsFlyerInfo;
class IAuthenticationSystem;
class IGameStaticModel;
class ISendTrace;
class UserModel;

/// Gets the player into the game. Once either way has succeeded, the shared models and the tables are filled.
class ICallUserController : public virtual Object {
public:
    /// Hears the call's `result` and `errorCode`.
    using FailedAction = Action<int, int>;

    /// Has the next login continue the play session instead of counting a new one.
    virtual void SetIgnoreSessionIncreaseFlag(bool ignoreSessionIncrease) = 0;
    virtual void Register(Action<> actionRegisterCompleted, FailedAction actionRegisterFailed,
                          const GeoIpResult& geoData) = 0;
    virtual void Login(Action<> actionLoginCompleted, FailedAction actionLoginFailed, const GeoIpResult& geoData) = 0;
};

/// Runs the calls about the user. Besides the two ways in, their failure actions hear the error code.
class CallUserController : public ICallUserController {
public:
    static void Describe(Type<CallUserController>& type);

    void SetIgnoreSessionIncreaseFlag(bool ignoreSessionIncrease) override;
    void Register(Action<> actionRegisterCompleted, FailedAction actionRegisterFailed,
                  const GeoIpResult& geoData) override;
    void Login(Action<> actionLoginCompleted, FailedAction actionLoginFailed, const GeoIpResult& geoData) override;

    void ChangeNick(const std::string& newNick, Action<> actionOk, Action<int> actionFail);
    void ChangeAvatar(const std::string& newAvatar, Action<> actionOk, Action<int> actionFail);
    void FillWarehouse(const std::string& resource, Action<> onOk, Action<int> onFail);
    void ConvertResource(const std::string& resource, int amount, Action<> onOk, Action<int> onFail);
    void ResolveAttribution(Action<> onOk, Action<int> onFail);

private:
    void Enter(CallUserRegisterLoginBase& call, Action<> onEntered, FailedAction onFailed);
    void TrackRegister();

    Inject<IMessageBusGlobalSubscriber> dispatcher;
    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<IAnalyticsAppsFlyerInfo> _attribution;
    Inject<CallFactory> _callFactory;
    Inject<IAuthenticationSystem> _authenticationSystem;
    Inject<ISendTrace> _sendTrace;
    Inject<IGameStaticModel> _staticModel;
    Inject<UserModel> _player;
    bool IgnoreSessionIncrease = false;
};

} // namespace game
