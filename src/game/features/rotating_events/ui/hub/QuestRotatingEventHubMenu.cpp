#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubMenu.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/rotating_events/ui/hub/IQuestRotatingEventHubMenuUIService.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubQuestsSubmenu.h"
#include "game/hud/HudParts.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/badges/AlertIndicator.h"

namespace game {
namespace {
constexpr float HeaderSeconds = 0.2f;
} // namespace

REGISTER(QuestRotatingEventHubSubmenusController);

DESCRIBE(QuestRotatingEventHubMenu) {
    INJECT(_menuService);
    FIELDS(_rankTabImage, _rankTabLabel, _timeLeftLabel, _titleLabel, _mainIllustrationImage,
           _secondaryIllustrationImage, _alertsController);
    PARTS(_subMenusController, _tabButtonsGroup, _infoButton, _legendaryRideEventWidget);
}

void GalvoraUISystem::ShowQuestRotatingEventHubMenu() {
    ShowMenu(GetMenu<QuestRotatingEventHubMenu>());
}

void GalvoraUISystem::ShowQuestRotatingEventHubMenu(eRotatingEventHubSubMenu subMenu) {
    GetMenu<QuestRotatingEventHubMenu>().SetSubmenuOnShow(subMenu);
    ShowQuestRotatingEventHubMenu();
}

void QuestRotatingEventHubMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _alertsController->Initialize();
    _tabButtonsGroup->SetListener(this);
    _legendaryRideEventWidget->SetListener(this);
}

void QuestRotatingEventHubMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_infoButton->onClick, {this, [this] { _menuService->ShowQuestRotatingEventInfoMenu(); }});
}

void QuestRotatingEventHubMenu::PreShow() {
    MarketMenu::PreShow();
    UiSystem->HideHeader(HeaderSeconds);

    _model = _menuService->GetMenuUIModel();
    _subMenusController->SetData(_model->SubmenuModels());
    ShowModel(*_legendaryRideEventWidget, _model->LegendaryRideModel());
    _mainIllustrationImage->SetSprite(_model->MainIllustration());
    _secondaryIllustrationImage->SetSprite(_model->SecondaryIllustration());
    _titleLabel->SetText(_model->Title());
    _timeLeftLabel->SetText(ToCountdown(_model->TimeLeft()));

    SelectSubmenu(_submenuOnShow, /*instantly=*/true);
    RefreshTabs();
}

void QuestRotatingEventHubMenu::PreHide() {
    MarketMenu::PreHide();
    UiSystem->ShowHeader(HeaderSeconds);
    _subMenusController->PreHide();
    _subMenusController->ResetCurrentSubMenu();
}

void QuestRotatingEventHubMenu::GainFocusInternal() {
    MarketMenu::GainFocusInternal();
    UiSystem->HideHeader(HeaderSeconds);
    Refresh();
}

void QuestRotatingEventHubMenu::TickInternal(float deltaTime) {
    MarketMenu::TickInternal(deltaTime);
    _timeLeftLabel->SetText(ToCountdown(_model->TimeLeft()));
}

void QuestRotatingEventHubMenu::SelectSubmenu(eSubmenu submenu, bool instantly) {
    _tabButtonsGroup->Select(static_cast<int>(submenu), instantly, /*triggerCallbacks=*/true);
}

void QuestRotatingEventHubMenu::Refresh() {
    _legendaryRideEventWidget->Refresh();
    if (const Ref<ISubMenuView> page = _subMenusController->CurrentSubMenu()) {
        page->Refresh();
    }
    RefreshTabs();
}

void QuestRotatingEventHubMenu::RefreshAlerts() {
    _alertsController->Refresh();
}

void QuestRotatingEventHubMenu::RefreshTabs() {
    RefreshAlerts();
    _rankTabImage->SetSprite(_model->RankTabIcon());
    _rankTabLabel->SetText(_model->RankTabTitle());
}

QuestRotatingEventHubQuestsSubmenu& QuestRotatingEventHubMenu::QuestsSubmenu() const {
    return *_subMenusController->SubMenus()[static_cast<int>(eSubmenu::QUESTS)]
                .As<QuestRotatingEventHubQuestsSubmenu>();
}

Node& QuestRotatingEventHubMenu::TargetTokens() const {
    return QuestsSubmenu().ProgressBarWidget().TargetFX();
}

Ref<QuestWidget> QuestRotatingEventHubMenu::GetQuestWidget(const std::string& questId) const {
    return QuestsSubmenu().IsVisible() ? QuestsSubmenu().GetQuestWidget(questId) : nullptr;
}

void QuestRotatingEventHubMenu::OnTabSelected(int selectedTabIndex, std::optional<int> prevTabIndex) {
    _subMenusController->SelectSubMenu(selectedTabIndex);
}

void QuestRotatingEventHubMenu::OnRideInfoButtonClicked(const std::string& rideId) {
    _menuService->ShowLegendaryRideInfo();
}

} // namespace game
