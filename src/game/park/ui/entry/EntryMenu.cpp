/*
 * Opens the sheet of the entrance and fills it through the UI service. Setting the data fetches a
 * model and hands its two submenu models to the controller, and the figures tab is switched on or
 * off just before the menu shows.
 */
#include "game/park/ui/entry/EntryMenu.h"

#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/ui/entry/IEntryMenuUIService.h"
#include "game/park/visitors/checkouts/CheckoutSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/submenus/SubMenusController.h"

namespace game {

class EntrySubMenusController : public SubMenusController {};
class EntryFiguresSubmenu : public FiguresSubmenu {};

REGISTER(EntrySubMenusController);
REGISTER(EntryFiguresSubmenu);

DESCRIBE(EntryMenu) {
    INJECT(_uiService);
    FIELDS(_figuresTabButton);
}

void GalvoraUISystem::ShowEntryMenu() {
    EntryMenu& menu = GetMenu<EntryMenu>();
    menu.SetData(_container->Resolve<CheckoutSystem>()->GetFirstBuiltCashier()->id);
    ShowMenu(menu);
}

// The id goes unused, as the model covers all the lanes.
void EntryMenu::SetDataInternal(const std::string&) {
    // A new model comes with each call, so the multiplier starts again from 1.
    _model = _uiService->GetMenuUIModel();
    _subMenusController->SetData({_model->FiguresSubMenuModel(), _model->InfoSubMenuModel()});
}

void EntryMenu::PreShow() {
    _figuresTabButton->SetActive(_uiService->ShouldShowFigures());
    TabbedGeneratorMenu::PreShow();
}

} // namespace game
