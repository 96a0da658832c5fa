/*
 * Runs the older event menu, with a ride banner, an offer of the pass and two submenus, tasks and
 * rewards, of which one is selected. SetSubMenu only records the choice; ShowSelectedSubmenu makes
 * it visible, either through Refresh or after a tab click. Each show loads a new model before
 * anything is drawn, and the ticks then update just the clock and the selected submenu. The
 * openers at the end decide between this menu and the hub menu.
 */
#include "game/features/rotating_events/ui/older/QuestRotatingEventProgressMenu.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/bus/MessageBus.h"
#include "game/features/rotating_events/ui/older/QuestRotatingEventProgressMenuModel.h"
#include "game/features/rotating_events/ui/older/QuestRotatingEventProgressMenuService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/hud/header/Header.h"
#include "game/park/common/ParkEvents.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/submenus/SubMenu.h"

namespace game {

DESCRIBE(QuestRotatingEventProgressMenu) {
    INJECT(_menuService, _tutorialSystem);
    FIELDS(_titleLabel, _headerImage, _timeLeftLabel, _vipShadow, _rewardsSubmenu, _tasksSubmenu);
    PARTS(_tabButtons, _rideBannerInfoWidget, _vipWidget);
}

void QuestRotatingEventProgressMenu::SetSubMenu(eSubmenuType type) {
    _selectedSubmenuType = type;
    // The pointer and the type are set together and must keep matching, since tabs compare the
    // type while drawing uses the pointer. Every type but TASKS leads to the rewards.
    _selectedSubmenu = type == eSubmenuType::TASKS ? _tasksSubmenu : _rewardsSubmenu;
}

void QuestRotatingEventProgressMenu::SetData(const Ref<IQuestRotatingEventProgressMenuModel>& model) {
    _model = model;
    _rideBannerInfoWidget->SetData(model->RideBannerModel());
    Refresh();
}

void QuestRotatingEventProgressMenu::Refresh() {
    _titleLabel->SetText(_model->Title());
    _headerImage->SetSprite(_model->HeaderIllustration());
    _timeLeftLabel->SetText(_model->TimeLeft());
    RefreshRideBanner();
    _vipWidget->GetNode().SetActive(!_model->HasVipPass());
    _vipShadow->SetActive(!_model->HasVipPass());
    // Shows the submenu again as well, so a refresh also brings the right one to the front after
    // SetSubMenu.
    ShowSelectedSubmenu();
}

void QuestRotatingEventProgressMenu::RefreshRideBanner() {
    _rideBannerInfoWidget->Refresh();
}

void QuestRotatingEventProgressMenu::RefreshCurrentSubMenu() {
    _selectedSubmenu->Refresh();
}

void QuestRotatingEventProgressMenu::OnTabSelected(int selectedTabIndex, std::optional<int> prevTabIndex) {
    // The tab's index is used as the enum value, here and in PreShow, so the order of the tabs has
    // to follow that of eSubmenuType.
    const auto type = static_cast<eSubmenuType>(selectedTabIndex);
    // A click on the open tab does nothing, which also spares running tutorials a needless event.
    if (type == _selectedSubmenuType) {
        return;
    }
    SetSubMenu(type);
    ShowSelectedSubmenu();
    if (_tutorialSystem->IsAnyTutorialRunning()) {
        MessageBus->Notify(ShopTabSelectedEvent{});
    }
}

void QuestRotatingEventProgressMenu::OnRideInfoButtonClicked(const std::string& rideId) {
    // A locked ride has its own popup, as its levels are only presented once it is unlocked.
    if (_model->IsRideUnlocked()) {
        UiSystem->Popups->ShowSpecialRideLevelsInfoPopup(rideId);
    } else {
        UiSystem->Popups->ShowSpecialRideLockedPopup(rideId);
    }
}

void QuestRotatingEventProgressMenu::OnVipButtonClicked() {
    UiSystem->ShowQuestRotatingEventVipOfferMenu();
}

void QuestRotatingEventProgressMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _tabButtons->SetListener(this);
    _rideBannerInfoWidget->SetListener(this);
    _vipWidget->SetListener(this);
    _tasksSubmenu->Initialize();
    _rewardsSubmenu->Initialize();
    // Sets the pointer from the type already held, so that a submenu is selected before the first
    // show or tick.
    SetSubMenu(_selectedSubmenuType);
}

void QuestRotatingEventProgressMenu::DisposeInternal() {
    // The submenus go before the base class, the reverse of the order in InitializeInternal.
    _tasksSubmenu->Dispose();
    _rewardsSubmenu->Dispose();
    MarketMenu::DisposeInternal();
}

void QuestRotatingEventProgressMenu::PreShow() {
    MarketMenu::PreShow();
    SetData(_menuService->GetMenuModel());
    // SetData has already shown the submenu, so only the tab's highlight has to follow, at once
    // and without calling OnTabSelected.
    _tabButtons->Select(static_cast<int>(_selectedSubmenuType), /*instantly=*/true, /*triggerCallbacks=*/false);
    UiSystem->GetHeader().ShowQuestEventTokens();
}

void QuestRotatingEventProgressMenu::PreHide() {
    MarketMenu::PreHide();
    // Undoes what PreShow did to the header, which is shared and outlives this menu's showing.
    UiSystem->GetHeader().HideQuestEventTokens();
}

void QuestRotatingEventProgressMenu::TickInternal(float deltaTime) {
    MarketMenu::TickInternal(deltaTime);
    _selectedSubmenu->Tick(deltaTime);
    // Updates the label alone; a full Refresh would hide and show the submenus on every tick.
    _timeLeftLabel->SetText(_model->TimeLeft());
}

void QuestRotatingEventProgressMenu::ShowSelectedSubmenu() {
    // With two submenus, the one not selected is the one to hide. Both changes take no time, so
    // they never show side by side.
    SubMenu& other = _selectedSubmenu == _tasksSubmenu ? *_rewardsSubmenu : *_tasksSubmenu;
    other.HideAnimated(0);
    _selectedSubmenu->ShowAnimated(0);
}

void GalvoraUISystem::ShowQuestRotatingEventProgressMenu(eSubmenuType submenuType) {
    if (TestABUtils::CarnivalRevamp()) {
        // In this test variant the hub menu takes over: REWARDS opens its PRIZES, and anything
        // else its QUESTS.
        ShowQuestRotatingEventHubMenu(submenuType == eSubmenuType::REWARDS ? eRotatingEventHubSubMenu::PRIZES
                                                                           : eRotatingEventHubSubMenu::QUESTS);
        return;
    }
    QuestRotatingEventProgressMenu& menu = GetMenu<QuestRotatingEventProgressMenu>();
    // Has to come before ShowMenu, because PreShow draws whichever submenu is selected by then.
    menu.SetSubMenu(submenuType);
    ShowMenu(menu);
}

void GalvoraUISystem::RefreshEventRideBanner() {
    // A hidden menu can be passed over, as its next PreShow refreshes the banner anyway.
    if (const auto menu = FindVisibleMenu<QuestRotatingEventProgressMenu>()) {
        menu->RefreshRideBanner();
    }
}

} // namespace game
