#pragma once

#include "game/base/kernel/tasks/Task.h"

namespace game {

class CoreServerSettings;
class GameVariableImageHelper;
class ICallGeoIp;
class ICallUserController;
class IGameDynamicModel;
class IMessageBusGlobalSubscriber;

/// Logs the player in, or registers a new one, and then fetches the pictures of the server's variables.
/// After a failure it publishes a `LoginErrorEvent` and never completes.
class TaskLoginOrRegister : public Task {
public:
    static void Describe(Type<TaskLoginOrRegister>& type);

private:
    void DoStart() override;
    void OnLocalized();
    void Login();
    void Register();
    void OnLoginFailed(int result, int errorCode);
    void OnFailed(int result, int errorCode);
    void OnEntered();
    Routine FetchImageVariables();
    Ref<GameVariableImageHelper> ImageHelper();

    Inject<Container> _container;
    Inject<IGameStaticModel> _gameData;
    Inject<IGameDynamicModel> _dynamicModel;
    Inject<ICallUserController> _callUserController;
    Inject<ICallGeoIp> _callGeoIp;
    Inject<CoreServerSettings> _serverSettings;
    Inject<IMessageBusGlobalSubscriber> _messageBus;
};

} // namespace game
