#include "game/features/rotating_events/ui/older/QuestRotatingEventProgressMenu.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/features/legendary_rides/ui/SpecialRideTokensBarWidget.h"
#include "game/features/legendary_rides/ui/SpecialRideUIModel.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/hud/HudParts.h"
#include "game/hud/header/Header.h"
#include "game/park/common/ParkEvents.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/submenus/SubMenu.h"

namespace game {

DESCRIBE(QuestRotatingEventProgressMenu) {
    INJECT(_diContainer, _uiService, _rotatingEventsService, _tutorialSystem);
    FIELDS(_headerImage, _timeLeftLabel, _rideImage, _rideNameLabel, _rewardsSubmenu, _tasksSubmenu);
    PARTS(_tabButtons, _progressBarWidget, _rideInfoButton, _vipButton);
}

void GalvoraUISystem::ShowQuestRotatingEventProgressMenu(eSubmenuType submenuType) {
    if (TestABUtils::CarnivalRevamp()) {
        ShowQuestRotatingEventHubMenu(submenuType == eSubmenuType::REWARDS ? eRotatingEventHubSubMenu::PRIZES
                                                                           : eRotatingEventHubSubMenu::QUESTS);
        return;
    }
    QuestRotatingEventProgressMenu& menu = GetMenu<QuestRotatingEventProgressMenu>();
    menu.SetSubMenu(submenuType);
    ShowMenu(menu);
}

void GalvoraUISystem::RefreshEventRideBanner() {
    if (const auto menu = FindVisibleMenu<QuestRotatingEventProgressMenu>()) {
        menu->RefreshRideBanner();
    }
}

void QuestRotatingEventProgressMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _tabButtons->SetListener(this);
    _tasksSubmenu->Initialize();
    _rewardsSubmenu->Initialize();
}

void QuestRotatingEventProgressMenu::DisposeInternal() {
    _tasksSubmenu->Dispose();
    _rewardsSubmenu->Dispose();
    MarketMenu::DisposeInternal();
}

void QuestRotatingEventProgressMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_vipButton->onClick, {this, [this] { UiSystem->ShowQuestRotatingEventVipOfferMenu(); }});
    Listen(_rideInfoButton->onClick,
           {this, [this] { _uiService->ShowSpecialRideInfo(_uiService->GetCurrentEventTokenGeneratorId()); }});
}

void QuestRotatingEventProgressMenu::PreShow() {
    MarketMenu::PreShow();
    _tabButtons->Select(static_cast<int>(_selectedSubmenuType), /*instantly=*/true, /*triggerCallbacks=*/false);
    ShowSelectedSubmenu();
    Refresh();
    UiSystem->GetHeader().ShowQuestEventTokens();
}

void QuestRotatingEventProgressMenu::PreHide() {
    MarketMenu::PreHide();
    UiSystem->GetHeader().HideQuestEventTokens();
}

void QuestRotatingEventProgressMenu::TickInternal(float deltaTime) {
    MarketMenu::TickInternal(deltaTime);
    SelectedSubmenu().Tick(deltaTime);
    _timeLeftLabel->SetText(ToCountdown(_rotatingEventsService->eventController()->timeToFinish()));
}

void QuestRotatingEventProgressMenu::Refresh() {
    _headerImage->SetSprite(_uiService->GetEventHeaderSprite());
    _vipButton->GetNode().SetActive(!_rotatingEventsService->eventController()->HasPremiumPass());
    RefreshRideBanner();
    SelectedSubmenu().Refresh();
}

void QuestRotatingEventProgressMenu::RefreshRideBanner() {
    const auto ride = _diContainer->Create<SpecialRideUIModel>(_uiService->GetCurrentEventTokenGeneratorId());
    _rideImage->SetSprite(ride->RideIcon());
    _rideNameLabel->SetText(ride->RideName());
    _progressBarWidget->Show(*ride);
}

void QuestRotatingEventProgressMenu::OnTabSelected(int selectedTabIndex, std::optional<int> prevTabIndex) {
    const auto type = static_cast<eSubmenuType>(selectedTabIndex);
    if (std::exchange(_selectedSubmenuType, type) != type) {
        ShowSelectedSubmenu();
        if (_tutorialSystem->IsAnyTutorialRunning()) {
            MessageBus->Notify(ShopTabSelectedEvent{});
        }
    }
}

SubMenu& QuestRotatingEventProgressMenu::SelectedSubmenu() const {
    return _selectedSubmenuType == eSubmenuType::TASKS ? *_tasksSubmenu : *_rewardsSubmenu;
}

void QuestRotatingEventProgressMenu::ShowSelectedSubmenu() {
    (_selectedSubmenuType == eSubmenuType::TASKS ? _rewardsSubmenu : _tasksSubmenu)->HideAnimated(0);
    SelectedSubmenu().ShowAnimated(0);
}

} // namespace game
