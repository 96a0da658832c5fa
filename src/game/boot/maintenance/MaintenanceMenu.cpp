#include "game/boot/maintenance/MaintenanceMenu.h"

#include "game/base/kernel/restart/RestartManager.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/buttons/GalvoraButton.h"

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
    FIELDS(_acceptButton);
}

void GalvoraUISystem::ShowMaintenanceMenu() {
    ShowMenu(GetMenu<MaintenanceMenu>());
}

void MaintenanceMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _acceptButton->Initialize();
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
    _acceptButton->onClick.RemoveAllOf(this);
}

void MaintenanceMenu::OnAcceptButtonClicked() {
    _acceptButton->SetInteractable(false);
    _uiService->OnAcceptButtonClicked();
}

} // namespace game
