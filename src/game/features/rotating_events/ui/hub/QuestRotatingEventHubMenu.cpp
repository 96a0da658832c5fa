/*
 * Runs the hub's menu. Each showing takes a new model from the service, hands the three pages
 * their own models and then opens the page asked for. A page is chosen through the tab group,
 * whose callback switches the page controller, so that tabs and pages stay in step. Refresh brings
 * the current page, the alerts and the rank tab up to date, also when the menu gains focus, while
 * the time left is rewritten on each tick. The last two methods are the UI system's calls for
 * opening the hub.
 */
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubMenu.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/quests/ui/rows/QuestWidget.h"
#include "game/features/rotating_events/ui/hub/IQuestRotatingEventHubMenuUIService.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubMenuUIModel.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubPrizesSubmenuUIModel.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubQuestsSubmenu.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubQuestsSubmenuUIModel.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubRankSubmenu.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventPrizesProgressBarWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"
#include "game/ui/badges/AlertIndicator.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace game {

REGISTER(QuestRotatingEventHubSubmenusController);

DESCRIBE(QuestRotatingEventHubMenu) {
    INJECT(_menuService);
    FIELDS(_rankTabImages, _rankTabLabels, _timeLeftLabel, _titleLabel, _mainIllustrationImage,
           _secondaryIllustrationImage, _alertsController, _firstTimeAnimation);
    PARTS(_subMenusController, _tabButtonsGroup, _infoButton, _legendaryRideEventWidget);
}

void QuestRotatingEventHubMenu::SelectSubmenu(eSubmenu submenu, bool instantly) {
    // The callback is what changes the page: the group calls OnTabSelected, which tells the page
    // controller. Without it only the tab would change.
    _tabButtonsGroup->Select(static_cast<int>(submenu), instantly, /*triggerCallbacks=*/true);
}

bool QuestRotatingEventHubMenu::IsShowing(eSubmenu submenu) const {
    return _subMenusController->CurrentSubMenuIndex() == static_cast<int>(submenu);
}

void QuestRotatingEventHubMenu::Refresh() {
    _legendaryRideEventWidget->Refresh();
    // There is no current page once PreHide has reset it, until the next selection.
    if (const Ref<ISubMenuView> page = _subMenusController->CurrentSubMenu()) {
        page->Refresh();
    }
    RefreshAlerts();
    RefreshRankTab();
}

void QuestRotatingEventHubMenu::RefreshAlerts() {
    _alertsController->Refresh();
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

void QuestRotatingEventHubMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _alertsController->Initialize();
    _firstTimeAnimation->Initialize();
    _tabButtonsGroup->SetListener(this);
    _legendaryRideEventWidget->SetListener(this);
}

void QuestRotatingEventHubMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_infoButton->onClick, {this, [this] { _menuService->ShowQuestRotatingEventInfoMenu(); }});
}

void QuestRotatingEventHubMenu::PreShow() {
    MarketMenu::PreShow();
    // The data must come first: selecting a page can show it at once, and RefreshRankTab reads
    // _model.
    SetData(_menuService->GetMenuUIModel());
    SelectSubmenu(_submenuOnShow, /*instantly=*/true);
    RefreshAlerts();
    RefreshRankTab();
}

Sequence QuestRotatingEventHubMenu::ShowInternal() {
    // The flag is set on hiding, so the first showing plays the special animation in place of the
    // usual one, and later showings do not.
    return _menuShownInThisSession ? MarketMenu::ShowInternal() : _firstTimeAnimation->Show();
}

void QuestRotatingEventHubMenu::PreHide() {
    MarketMenu::PreHide();
    // The page is hidden before it is forgotten; after the reset the controller would no longer
    // know which page to hide. The next showing then starts without a current page, even if it
    // asks for the same one.
    _subMenusController->PreHide();
    _subMenusController->ResetCurrentSubMenu();
    _menuShownInThisSession = true;
}

void QuestRotatingEventHubMenu::GainFocusInternal() {
    MarketMenu::GainFocusInternal();
    Refresh();
}

void QuestRotatingEventHubMenu::TickInternal(float deltaTime) {
    MarketMenu::TickInternal(deltaTime);
    RefreshTimeLeft();
}

void QuestRotatingEventHubMenu::SetData(const Ref<IQuestRotatingEventHubMenuUIModel>& model) {
    _model = model;
    // The order here must match the values of eSubmenu, which are cast to indices for tabs and
    // pages alike. QuestsSubmenu relies on it too when it casts the page at QUESTS.
    _subMenusController->SetData({model->PrizesSubmenuModel(), model->QuestsSubmenuModel(), model->RankSubmenuModel()});
    ShowModel(*_legendaryRideEventWidget, model->LegendaryRideEventWidgetUIModel());
    _mainIllustrationImage->SetSprite(model->MainIllustration());
    _secondaryIllustrationImage->SetSprite(model->SecondaryIllustration());
    _titleLabel->SetText(model->Title());
    RefreshTimeLeft();
}

void QuestRotatingEventHubMenu::RefreshTimeLeft() {
    // An event that is over can report a negative time, such as -5, which is shown as a countdown
    // of 0.
    _timeLeftLabel->SetText(ToCountdown(std::max(_model->TimeLeft(), 0)));
}

void QuestRotatingEventHubMenu::RefreshRankTab() {
    for (const Ref<Image>& image : _rankTabImages) {
        image->SetSprite(_model->RankTabIcon());
    }
    for (const Ref<Label>& label : _rankTabLabels) {
        label->SetText(_model->RankTabTitle());
    }
}

QuestRotatingEventHubQuestsSubmenu& QuestRotatingEventHubMenu::QuestsSubmenu() const {
    return *_subMenusController->SubMenus()[static_cast<int>(eSubmenu::QUESTS)]
                .As<QuestRotatingEventHubQuestsSubmenu>();
}

void GalvoraUISystem::ShowQuestRotatingEventHubMenu() {
    ShowMenu(GetMenu<QuestRotatingEventHubMenu>());
}

void GalvoraUISystem::ShowQuestRotatingEventHubMenu(eRotatingEventHubSubMenu subMenu) {
    // The page must be set before the menu is shown, as PreShow reads it. It is not reset on
    // hiding, so a later call without a page opens the one set last.
    GetMenu<QuestRotatingEventHubMenu>().SetSubmenuOnShow(subMenu);
    ShowQuestRotatingEventHubMenu();
}

} // namespace game
