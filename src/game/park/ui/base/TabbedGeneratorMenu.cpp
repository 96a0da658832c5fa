/*
 * Ties each tab to the page with the same index. InitializeInternal listens to the tabs and
 * DisposeInternal lets go of them; in between, a tab's event and SelectTab both end in
 * OnTabButtonSelected, which tells the controller which page to select.
 */
#include "game/park/ui/base/TabbedGeneratorMenu.h"

#include "game/ui/submenus/MarketToggleButton.h"
#include "game/ui/submenus/SubMenusController.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace game {

DESCRIBE(TabbedGeneratorMenu) {
    FIELDS(_tabButtons);
    PARTS(_subMenusController);
}

void TabbedGeneratorMenu::Refresh() {
    const Ref<ISubMenuView> page = _subMenusController->CurrentSubMenu();
    if (page && page->IsVisible()) {
        page->Refresh();
    }
}

void TabbedGeneratorMenu::SelectTab(int index) {
    MarketToggleButton& tab = *_tabButtons[index];
    if (tab.IsSelected()) { // A tab that is on already raises no event.
        // Needed when the menu opens again with its first tab still on: the page must be selected
        // although no event will come.
        OnTabButtonSelected(tab);
    } else {
        tab.Select();
    }
}

void TabbedGeneratorMenu::OnTabButtonSelected(MarketToggleButton& tab) {
    _subMenusController->SelectSubMenu(_tabButtons.IndexOf(Ref<MarketToggleButton>(tab)));
}

void TabbedGeneratorMenu::InitializeInternal() {
    GeneratorMenu::InitializeInternal();
    for (const Ref<MarketToggleButton>& tab : _tabButtons) {
        tab->Initialize();
        tab->onSelected.Add({this, &TabbedGeneratorMenu::OnTabButtonSelected});
    }
}

void TabbedGeneratorMenu::DisposeInternal() {
    GeneratorMenu::DisposeInternal();
    for (const Ref<MarketToggleButton>& tab : _tabButtons) {
        // Removes this menu's handlers only, so other listeners keep theirs.
        tab->onSelected.RemoveAllOf(this);
    }
}

void TabbedGeneratorMenu::PreShow() {
    GeneratorMenu::PreShow();
    SelectTab(0);
}

void TabbedGeneratorMenu::PreHide() {
    GeneratorMenu::PreHide();
    _subMenusController->PreHide();
}

} // namespace game
