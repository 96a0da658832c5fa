/*
 * Runs a menu of two pages whose tab index, page index and eSubmenu value are the same number.
 * PreShow fetches the model, gives the pages their data and only then selects a tab; later
 * selections arrive through OnTabSelected, and upgrade events through Refresh.
 */
#include "game/park/ui/build_office/BuildOfficeMenu.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/features/legendary_rides/ui/BuildOfficeLegendarySubmenu.h"
#include "game/features/legendary_rides/ui/LegendaryAssignWidgetUIModel.h"
#include "game/park/common/ParkEvents.h"
#include "game/ui/badges/AlertIndicator.h"
#include "game/ui/utils/Parallax.h"

namespace game {

REGISTER(BuildOfficeSubmenusController);

DESCRIBE(BuildOfficeMenu) {
    INJECT(_menuService);
    FIELDS(_alertsBadgesController, _standardBackground, _legendaryBackground, _backgroundPatterns,
           _legendaryTabLockIcon);
    PARTS(_submenusController, _tabButtonsGroup);
}

void BuildOfficeMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _tabButtonsGroup->SetListener(this);
    _alertsBadgesController->Initialize();
    for (const Ref<BackgroundParallax>& pattern : _backgroundPatterns) {
        pattern->Initialize();
    }
}

void BuildOfficeMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen<ProductUpgradedEvent>(*MessageBus, {this, &BuildOfficeMenu::Refresh});
}

void BuildOfficeMenu::PreShow() {
    MarketMenu::PreShow();
    _model = _menuService->GetMenuUIModel();
    // The order must follow eSubmenu, STANDARD as 0 and LEGENDARY as 1, because its value serves
    // as the page's index below.
    _submenusController->SetData({_model->StandardSubmenuModel(), _model->LegendarySubmenuModel()});
    _tabButtonsGroup->Select(static_cast<int>(_submenuOnShow), true, true);
    // Set here too, so that the background is right whether or not the selection above reports to
    // OnTabSelected.
    RefreshBackground(_submenuOnShow);
    RefreshTabs();
}

void BuildOfficeMenu::TickInternal(float deltaTime) {
    MarketMenu::TickInternal(deltaTime);
    for (const Ref<BackgroundParallax>& pattern : _backgroundPatterns) {
        pattern->Tick(deltaTime);
    }
}

void BuildOfficeMenu::OnTabSelected(int selectedTabIndex, std::optional<int> prevTabIndex) {
    _submenusController->SelectSubMenu(selectedTabIndex);
    RefreshBackground(static_cast<eSubmenu>(selectedTabIndex));
}

void BuildOfficeMenu::Refresh() {
    _submenusController->CurrentSubMenu()->Refresh();
    RefreshTabs();
}

void BuildOfficeMenu::RefreshBackground(eSubmenu submenu) {
    _standardBackground->SetActive(submenu == eSubmenu::STANDARD);
    _legendaryBackground->SetActive(submenu == eSubmenu::LEGENDARY);
}

void BuildOfficeMenu::RefreshTabs() {
    _alertsBadgesController->Refresh();
    // The model builds its nested models anew on each read, so the slots are current even though
    // _model dates from the last PreShow.
    const auto slots = _model->LegendarySubmenuModel()->LegendaryAssignModel()->Slots();
    // The first slot alone decides. An empty list counts as locked, so the icon shows.
    const bool hasSlot =
        !slots.IsEmpty() && slots.First()->State() != ILegendaryAssignSlotWidgetUIModel::eState::LOCKED;
    _legendaryTabLockIcon->SetActive(!hasSlot);
}

void BuildOfficeMenu::PlayAssignedLegendaryRideFX(const std::string& slotId) {
    // The cast comes out empty on the standard page, and the call then does nothing.
    if (const auto page = _submenusController->CurrentSubMenu().As<BuildOfficeLegendarySubmenu>()) {
        page->PlayAssignedFX(slotId);
    }
}

} // namespace game
