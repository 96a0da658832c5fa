/*
 * Runs the tabbed menu of managers. Choosing a tab tints the two background images and switches
 * the page, while the pages draw their content from models that the menu service supplies. The
 * model is fetched at initialization and again before each showing, followed by a refresh of the
 * current page and the badges. Regaining focus repeats only the refresh, on the model already
 * held.
 */
#include "game/features/managers/ui/list/GeneratorManagersMenu.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/graphics/Image.h"
#include "game/features/managers/ui/list/GeneratorManagersMenuUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/badges/AlertIndicator.h"
#include "game/ui/menus/BringToFront.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace game {

namespace {

constexpr float TintSeconds = 0.15f;

} // namespace

void GalvoraUISystem::ShowGeneratorManagersMenu(eGeneratorManagersSubMenu subMenu) {
    GeneratorManagersMenu& menu = GetMenu<GeneratorManagersMenu>();
    BringToFront(*this, menu, /*uncoversInstantly=*/true);
    menu.SelectSubmenu(subMenu, true);
}

REGISTER(GeneratorManagersSubMenusController);

DESCRIBE(GeneratorManagersMenu) {
    INJECT(_menuService);
    FIELDS(_eventTabButton, _badgesController, _background, _gradient, backgroundColors, gradientColors);
    PARTS(_subMenusController, _tabButtonsGroup);
}

void GeneratorManagersMenu::SetData(const Ref<IGeneratorManagersMenuUIModel>& model) {
    _model = model;
    // The list model is not tied to a rarity: a list page names its own whenever it asks for
    // managers, so one model can serve several pages.
    _subMenusController->SetData({model->ListSubMenuUIModel(), model->LegendarySubMenuUIModel()});
}

void GeneratorManagersMenu::SelectSubmenu(eSubMenu submenu, bool instantly) {
    // The enumerator's number is the tab's index, so the enum must keep the order of the tabs.
    _tabButtonsGroup->Select(static_cast<int>(submenu), instantly, true);
}

void GeneratorManagersMenu::Refresh() {
    // The controller may have no current page; then only the badges are refreshed.
    if (const Ref<ISubMenuView> page = _subMenusController->CurrentSubMenu()) {
        page->Refresh();
    }
    _badgesController->Refresh();
}

void GeneratorManagersMenu::OnTabSelected(int selectedTabIndex, std::optional<int> prevTabIndex) {
    ChangeBackgroundColor(selectedTabIndex);
    _subMenusController->SelectSubMenu(selectedTabIndex);
}

void GeneratorManagersMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _badgesController->Initialize();
    _tabButtonsGroup->SetListener(this);
    SetData(_menuService->GetMenuUIModel());
}

void GeneratorManagersMenu::PreShow() {
    MarketMenu::PreShow();
    // The new model goes in before the refresh and before the event tab is switched on or off,
    // since both depend on it.
    SetData(_menuService->GetMenuUIModel());
    Refresh();
    _eventTabButton->SetActive(_model->IsEventTabEnabled());
}

void GeneratorManagersMenu::PreHide() {
    MarketMenu::PreHide();
    _subMenusController->PreHide();
}

/// Cards may have come from a pack, or from the season pass, while it was covered.
void GeneratorManagersMenu::GainFocusInternal() {
    MarketMenu::GainFocusInternal();
    Refresh();
}

void GeneratorManagersMenu::ChangeBackgroundColor(int index) {
    // The tab's index goes straight into both arrays, so each needs a colour for every tab.
    Tweens::Tint(*_background, backgroundColors[index], TintSeconds);
    Tweens::Tint(*_gradient, gradientColors[index], TintSeconds);
}

} // namespace game
