/*
 * Takes the maintenance menu from its opening to the restart: the UI system insists on the menu,
 * and its one button passes the click through a UI service to the restart manager.
 */
#include "game/boot/maintenance/MaintenanceMenu.h"

#include "game/base/kernel/restart/RestartManager.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/menus/InsistOnMenu.h"

namespace game {
namespace {

class MaintenanceMenuUIService : public IMaintenanceMenuUIService {
public:
    static void Describe(Type<MaintenanceMenuUIService>& type);

    void OnAcceptButtonClicked() override { _restartManager->Restart(); }

private:
    Inject<RestartManager> _restartManager;
};

DESCRIBE(MaintenanceMenuUIService) {
    INJECT(_restartManager);
}

BIND_UI_SERVICE(IMaintenanceMenuUIService, MaintenanceMenuUIService);

} // namespace

REGISTER(MaintenanceSplashMenu);

DESCRIBE(MaintenanceMenu) {
    INJECT(_uiService);
    PARTS(_acceptButton);
}

void GalvoraUISystem::ShowMaintenanceMenu() {
    InsistOnMenu(*this, GetMenu<MaintenanceMenu>()); // The call's own error may have taken this frame.
}

void MaintenanceMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    // Makes up for OnAcceptButtonClicked, which leaves the button disabled.
    _acceptButton->SetInteractable(true);
}

void MaintenanceMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_acceptButton->onClick, {this, &MaintenanceMenu::OnAcceptButtonClicked});
}

void MaintenanceMenu::OnAcceptButtonClicked() {
    // Disabled before the restart is asked for, so that a second tap cannot ask for another one
    // while the first is under way.
    _acceptButton->SetInteractable(false);
    _uiService->OnAcceptButtonClicked();
}

} // namespace game
