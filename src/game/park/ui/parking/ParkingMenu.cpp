/*
 * Binds the car park's menu to the model that the menu service builds for one parking.
 * ShowParkingMenu passes the parking's id, SetDataInternal fetches the model and hands its three
 * submenus to the controller, and the menu is shown after that. The alert on the vehicles is
 * worked out again on each refresh and tab change.
 */
#include "game/park/ui/parking/ParkingMenu.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/park/common/GalvoraSounds.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/ui/camera/ICameraMenuUIService.h"
#include "game/park/ui/parking/IParkingMenuUIService.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/badges/AlertIndicator.h"
#include "game/ui/submenus/SubMenusController.h"

namespace game {

class ParkingSubmenusController : public SubMenusController {};
class ParkingFiguresSubmenu : public FiguresSubmenu {};

REGISTER(ParkingSubmenusController);
REGISTER(ParkingFiguresSubmenu);

DESCRIBE(ParkingMenu) {
    INJECT(_menuService);
    FIELDS(_figuresTabButton);
    PARTS(_vehiclesAlertIndicator);
}

void GalvoraUISystem::ShowParkingMenu(const ParkingController& parking) {
    ParkingMenu& menu = GetMenu<ParkingMenu>();
    // Must come before ShowMenu, so that the menu opens with this parking's model.
    menu.SetData(parking.GetId());
    ShowMenu(menu);
}

void ParkingMenu::SetDataInternal(const std::string& generatorId) {
    // Kept because OnProductUpgraded needs the parking's id later.
    _model = _menuService->GetMenuUIModel(generatorId);
    _subMenusController->SetData({_model->UpgradesSubmenu(), _model->FiguresSubmenu(), _model->VehiclesSubmenu()});
}

void ParkingMenu::Refresh() {
    TabbedGeneratorMenu::Refresh();
    _vehiclesAlertIndicator->Refresh();
}

void ParkingMenu::OnTabButtonSelected(MarketToggleButton& tab) {
    TabbedGeneratorMenu::OnTabButtonSelected(tab);
    // Follows the base handler, so the alert is worked out once the tab has changed.
    _vehiclesAlertIndicator->Refresh();
}

void ParkingMenu::SubscribeToEventsInternal() {
    TabbedGeneratorMenu::SubscribeToEventsInternal();
    Listen<ProductUpgradedEvent>(*MessageBus, {this, &ParkingMenu::OnProductUpgraded});
}

void ParkingMenu::PreShow() {
    // Decided on each opening, before the base class prepares the tabs.
    _figuresTabButton->SetActive(_menuService->ShouldShowFigures());
    TabbedGeneratorMenu::PreShow();
}

// Answers every such event on the bus while subscribed, without looking at what was upgraded.
void ParkingMenu::OnProductUpgraded(const ProductUpgradedEvent&) {
    _cameraMenuUIService->RefreshCamera(_model->ParkingId(), _defaultCameraCenterzoom);
    _audioSystem->Stop(GalvoraSounds::TIER_LEVELING); // A held button would fill all players with it.
    _audioSystem->Play(GalvoraSounds::TIER_LEVELING, 1, AudioSystem::ePlayMode::OneShot, AudioSystem::ePriority::High);
}

} // namespace game
