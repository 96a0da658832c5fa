/*
 * Runs the maintenance screen, whose accept button restarts the game. A click goes from the button
 * to the menu, which locks the button and passes the call to a UI service, and that service asks
 * the restart manager to restart. The menu knows the service only by its interface.
 */
#include "game/ui/core/maintenance/MaintenanceMenu.h"

#include "game/kernel/restart/RestartManager.h"
#include "game/ui/core/GalvoraUISystem.h"
#include "game/ui/core/buttons/GalvoraButton.h"
#include "game/ui/core/installers/UIServices.h"

namespace game::ui {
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
    FIELDS(_acceptButton);
}

void GalvoraUISystem::ShowMaintenanceMenu() {
    ShowMenu(GetMenu<MaintenanceMenu>());
}

void MaintenanceMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _acceptButton->Initialize();
    // The first click turns this off, so the button has to start out clickable.
    _acceptButton->SetInteractable(true);
}

void MaintenanceMenu::DisposeInternal() {
    MarketMenu::DisposeInternal();
    _acceptButton->Dispose();
}

void MaintenanceMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    _acceptButton->onClick.Add({this, &MaintenanceMenu::OnAcceptButtonClicked});
}

void MaintenanceMenu::UnSubscribeToEventsInternal() {
    MarketMenu::UnSubscribeToEventsInternal();
    // Drops each handler added for this menu, to match the `Add` made on subscribing.
    _acceptButton->onClick.RemoveAllOf(this);
}

void MaintenanceMenu::OnAcceptButtonClicked() {
    // Locked before the service is called, so that a second tap cannot ask for another restart.
    _acceptButton->SetInteractable(false);
    _uiService->OnAcceptButtonClicked();
}

} // namespace game::ui
