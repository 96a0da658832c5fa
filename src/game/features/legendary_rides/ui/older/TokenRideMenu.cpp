/*
 * Opens and runs the menu of a ride that stands in a slot, or passes the ride to the newer ride
 * menu when the CarnivalRevamp test is on. The slot and ride id are set first, and PreShow then
 * selects the menu's single page.
 */
#include "game/features/legendary_rides/ui/older/TokenRideMenu.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

REGISTER(TokenRideSubMenusController);

DESCRIBE(TokenRideMenu) {
    INJECT(_menuService);
    PARTS(_subMenusController);
}

void GalvoraUISystem::ShowSpecialRideInfoMenu(const std::string& rideId, const std::string& slotId) {
    if (TestABUtils::CarnivalRevamp()) {
        ShowRideMenu(*_marketSystem->GetGeneratorModel(rideId));
        return;
    }
    TokenRideMenu& menu = GetMenu<TokenRideMenu>();
    // An empty id is passed on too. It clears a slot set earlier, and SetDataInternal then looks
    // for the one that holds this ride.
    menu.SetSlotId(slotId);
    menu.SetData(rideId);
    ShowMenu(menu);
}

void TokenRideMenu::InitializeInternal() {
    GeneratorMenu::InitializeInternal();
    _subMenusController->SetListener({this});
}

void TokenRideMenu::SetDataInternal(const std::string& generatorId) {
    if (_slotId.empty()) {
        _slotId = _menuService->FindSlotOf(generatorId);
    }
    _subMenusController->SetData({_menuService->GetMenuUIModel(generatorId)->InfoSubmenu()});
}

void TokenRideMenu::PreShow() {
    GeneratorMenu::PreShow();
    // UPGRADES is 0, the index of the one page given to the controller.
    SelectSubmenu(eSubmenu::UPGRADES);
}

void TokenRideMenu::PreHide() {
    GeneratorMenu::PreHide();
    _subMenusController->PreHide();
}

void TokenRideMenu::Refresh() {
    // Before a page has been selected there is nothing to refresh.
    if (const Ref<ISubMenuView> page = _subMenusController->CurrentSubMenu()) {
        page->Refresh();
    }
}

} // namespace game
