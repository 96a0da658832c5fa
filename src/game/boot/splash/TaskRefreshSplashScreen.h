#pragma once

#include "game/base/kernel/bus/AppEvents.h"
#include "game/base/kernel/tasks/Task.h"

namespace game {

class GameSettings;
class IMessageBus;
class Kernel;
class LoginErrorPopup;
class Menu;
class NewVersionPopup;
class SplashScreen;

/// Leads from the splash into the park. When the start fails instead, it stops the boot on the screen that says why.
class TaskRefreshSplashScreen : public Task {
public:
    static void Describe(Type<TaskRefreshSplashScreen>& type);

    void OnInject() override;

protected:
    void DoStart() override;

private:
    void OnLoginError(const LoginErrorEvent& event);
    void OnLoadingFailed();
    void ShowError(int errorCode);

    Inject<IGameStaticModel> _staticModel;
    Inject<IMessageBus> _messageBus;
    Inject<GameSettings> _gameSettings;
    Inject<Kernel> _kernel;
    Ref<SplashScreen> _splashScreen;
    Ref<NewVersionPopup> _newVersionPopup;
    Ref<LoginErrorPopup> _loginErrorPopup;
    Ref<Menu> _maintenanceMenu;
};

} // namespace game
