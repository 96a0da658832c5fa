/*
 * Triggers the splash screen's enter action as a boot task and, from injection on, listens for
 * login errors. An error stops the running tasks and brings up one of three menus. These are
 * prepared at injection, so an error can be shown even before this task starts.
 */
#include "game/data/boot/TaskRefreshSplashScreen.h"

#include "game/data/model/IGameStaticModel.h"
#include "game/data/screens/SplashScreen.h"
#include "game/data/settings/GameSettings.h"
#include "game/kernel/bus/IMessageBus.h"
#include "game/kernel/scenes/Kernel.h"
#include "game/server/ErrorCodes.h"
#include "game/ui/core/popups/LoginErrorPopup.h"
#include "game/ui/core/popups/NewVersionPopup.h"

namespace game::data {

DESCRIBE(TaskRefreshSplashScreen) {
    INJECT(_staticModel, _messageBus, _gameSettings, _kernel);
    FIELDS(_splashScreen, _newVersionPopup, _loginErrorPopup, _maintenanceMenu);
}

void TaskRefreshSplashScreen::OnInject() {
    _messageBus->Subscribe<LoginErrorEvent>({this, &TaskRefreshSplashScreen::OnLoginError});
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
    // The event can also carry no error, and the boot must then go on.
    if (event.errorCode == ErrorCodes::None) {
        return;
    }
    // Stopped before a menu appears, so that the boot doesn't move on behind it.
    _kernel->StopTasks();
    if (event.errorCode == ErrorCodes::ClientVersionRequireUpdate) {
        _newVersionPopup->Show();
        _newVersionPopup->SetVersion(ToText(_gameSettings->APP_VERSION));
        _newVersionPopup->GainFocus();
    } else if (event.errorCode == ErrorCodes::ServerUnderMaintenance) {
        _maintenanceMenu->Show();
        _maintenanceMenu->GainFocus();
    } else {
        // This popup gets its data before it shows, the version popup after.
        _loginErrorPopup->SetData(event.errorCode);
        _loginErrorPopup->Show();
    }
}

} // namespace game::data
