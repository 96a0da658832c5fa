/*
 * Opens the toilets' menu and gives it its data. The generator's id comes from the current
 * island's static model, and from it the menu gets a model whose one page goes to the submenu
 * controller.
 */
#include "game/park/ui/toilet/ToiletMenu.h"

#include "game/park/market/MarketSystem.h"
#include "game/park/ui/toilet/IToiletMenuUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/submenus/SubMenusController.h"

namespace game {

class ToiletSubMenuController : public SubMenusController {};
REGISTER(ToiletSubMenuController);

DESCRIBE(ToiletMenu) {
    INJECT(_uiService);
}

void GalvoraUISystem::ShowToiletMenu() {
    ToiletMenu& menu = GetMenu<ToiletMenu>();
    // The data is set before the menu is shown, so its page has a model by then.
    menu.SetData(_marketSystem->CurrentIslandModel()->staticModel->toilet);
    ShowMenu(menu);
}

void ToiletMenu::SetDataInternal(const std::string& generatorId) {
    _model = _uiService->GetMenuUIModel(generatorId);
    // The position in this list is the tab's index: the upgrades page is at 0, the value of
    // eSubMenu::UPGRADES.
    _subMenusController->SetData({_model->ToiletUpgradesSubMenuModel()});
}

} // namespace game
