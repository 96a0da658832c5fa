/*
 * Completes at once when its turn in the boot comes, but listens for failures from its injection
 * on, so one that is reported before that turn is handled too. Either handler stops the boot tasks
 * and then opens the window that fits the failure.
 */
#include "game/boot/splash/TaskRefreshSplashScreen.h"

#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/screens/SplashScreen.h"
#include "game/base/data/settings/GameSettings.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/scenes/Kernel.h"
#include "game/base/kernel/tasks/TaskManager.h"
#include "game/base/server/ErrorCodes.h"
#include "game/boot/splash/LoginErrorPopup.h"
#include "game/boot/splash/NewVersionPopup.h"

namespace game {

DESCRIBE(TaskRefreshSplashScreen) {
    INJECT(_staticModel, _messageBus, _gameSettings, _kernel);
    FIELDS(_splashScreen, _newVersionPopup, _loginErrorPopup, _maintenanceMenu);
}

void TaskRefreshSplashScreen::OnInject() {
    _messageBus->Subscribe<LoginErrorEvent>({this, &TaskRefreshSplashScreen::OnLoginError});
    _messageBus->Subscribe<LoadingFailedEvent>({this, &TaskRefreshSplashScreen::OnLoadingFailed});
    // Done here because an error may arrive at any time after the subscription, and the popup
    // reads this data as soon as it is given a code.
    _loginErrorPopup->SetGameData(_staticModel);
    for (const Ref<Menu>& menu : List<Ref<Menu>>{_newVersionPopup, _loginErrorPopup, _maintenanceMenu}) {
        menu->Initialize();
        menu->HideInstantly();
    }
}

void TaskRefreshSplashScreen::DoStart() {
    _splashScreen->OnEnterButtonClick();
    Complete();
}

void TaskRefreshSplashScreen::OnLoginError(const LoginErrorEvent& event) {
    // The task that reports an error may never complete, as in TaskLoadSave, which notifies
    // instead of completing. Stopping comes first, so that the boot does not go on behind the
    // window.
    _kernel->StopTasks();
    if (event.errorCode == ErrorCodes::ClientVersionRequireUpdate) {
        _newVersionPopup->Show();
        _newVersionPopup->SetVersion(ToText(_gameSettings->APP_VERSION));
        _newVersionPopup->GainFocus();
    } else if (event.errorCode == ErrorCodes::ServerUnderMaintenance) {
        _maintenanceMenu->Show();
        _maintenanceMenu->GainFocus();
    } else {
        // All other codes share one popup, which picks the text itself, including the negative
        // ones that the game defines.
        ShowError(event.errorCode);
    }
}

void TaskRefreshSplashScreen::OnLoadingFailed() {
    _kernel->StopTasks();
    ShowError(LoginErrorPopup::StartErrorCode);
}

void TaskRefreshSplashScreen::ShowError(int errorCode) {
    _loginErrorPopup->SetData(errorCode);
    _loginErrorPopup->Show();
}

} // namespace game
