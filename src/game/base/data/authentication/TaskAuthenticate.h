#pragma once

#include "game/base/kernel/tasks/Task.h"

namespace game {

class CallBase;
class CallFactory;
class CoreServerSettings;
class IAuthenticationSystem;
class IMessageBus;
class UserModel;

/// On a new device, signs in to the platform's game service before the login, and links that account after it.
class TaskAuthenticate : public Task {
public:
    static void Describe(Type<TaskAuthenticate>& type);

protected:
    void DoStart() override;

private:
    bool ShouldSignIn() const;
    Routine CompleteAfterTimeOut();
    void OnSignedIn();
    void FinishSignIn();
    void OnLoginOk();
    void OnLinkCheckFailed(CallBase& call);

    Inject<IAuthenticationSystem> _authenticateSystem;
    Inject<IGameStaticModel> _staticModel;
    Inject<UserModel> _userModel;
    Inject<CallFactory> _callFactory;
    Inject<IMessageBus> _messageBus;
    Inject<CoreServerSettings> serverSettings;
    float TIME_OUT = 5; ///< In seconds.
    RoutineHandle _timeOut;
};

} // namespace game
