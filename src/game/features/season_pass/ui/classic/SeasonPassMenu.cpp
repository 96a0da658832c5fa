/*
 * Opens the season pass menu and keeps its two tabs, their pages and the shared header in step.
 * The selected tab is the one piece of state: it indexes both the buttons and the pages, so those
 * two lists must follow the order of the enum. Opening reloads and hides all pages, then shows the
 * selected one; a click on another tab fades the old page out before the new one comes in. The
 * remaining time is rewritten on each tick, the rest on refresh.
 */
#include "game/features/season_pass/ui/classic/SeasonPassMenu.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/layout/UIExtensions.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/SeasonPassConstants.h"
#include "game/features/season_pass/ui/classic/SeasonPassPurchasesWidget.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassMenu.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/common/ParkEvents.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/badges/AlertIndicator.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/menus/BringToFront.h"
#include "game/ui/submenus/MarketToggleButton.h"
#include "game/ui/submenus/SubMenu.h"

namespace game {

namespace {

constexpr float PageSeconds = 0.2f;

} // namespace

DESCRIBE(SeasonPassMenu) {
    INJECT(_tutorialSystem);
    FIELDS(_alertBadges, _timeLabel, _headerBanner, _infoButton, _tabButtons, _pages);
    PARTS(_purchasesWidget);
}

// Does nothing without an active pass. Otherwise the A/B test picks one of two menus, and both are
// brought to the front in the same way.
void GalvoraUISystem::ShowSeasonPassMenu() {
    if (!_container->Resolve<ISeasonPassEventSystem>()->IsAnySeasonPassEventActive()) {
        return;
    }
    if (TestABUtils::SeasonPassRevamp()) {
        BringToFront(*this, GetMenu<NewSeasonPassMenu>(), /*uncoversInstantly=*/true);
    } else {
        BringToFront(*this, GetMenu<SeasonPassMenu>(), /*uncoversInstantly=*/true);
    }
}

void SeasonPassMenu::Refresh() {
    // The pass can end while the menu exists, and a refresh then leaves everything as it was.
    if (!CurrentPass()) {
        return;
    }
    // Only the visible page is refreshed; the other one gets its turn when its tab is selected.
    CurrentPage().Refresh();
    _purchasesWidget->Refresh(_selectedTab);
    _timeLabel->SetText(TimeLeftText());
    _alertBadges->Refresh();
}

void SeasonPassMenu::InitializeInternal() {
    SeasonPassMenuBase::InitializeInternal();
    _alertBadges->Initialize();
    for (const Ref<SubMenu>& page : _pages) {
        page->Initialize();
    }
    for (const Ref<MarketToggleButton>& button : _tabButtons) {
        button->Initialize();
    }
}

void SeasonPassMenu::DisposeInternal() {
    for (const Ref<SubMenu>& page : _pages) {
        page->Dispose();
    }
    SeasonPassMenuBase::DisposeInternal();
}

void SeasonPassMenu::SubscribeToEventsInternal() {
    SeasonPassMenuBase::SubscribeToEventsInternal();
    for (const Ref<MarketToggleButton>& button : _tabButtons) {
        Listen(button->onSelected, {this, &SeasonPassMenu::OnTabButtonSelected});
    }
    Listen(_infoButton->onClick, {this, [this] { UiSystem->ShowSeasonPassInfoMenu(); }});
}

void SeasonPassMenu::PreShow() {
    SeasonPassMenuBase::PreShow();
    // The pages are loaded and hidden before the tab is chosen, so that just the selected one ends
    // up visible.
    SetData();
    ShowMoneyOfEveryIsland();
    // This tutorial plays on the quests tab, so it overrides the tab remembered from the last
    // visit.
    if (_tutorialSystem->IsAnyTutorialRunning() && _tutorialSystem->Controller()->IsPlaying(ETutorial::DorodeDavurar)) {
        _selectedTab = Tab::Quests;
    }
    // The page is shown by a separate call, because OnTabButtonSelected ignores a button whose tab
    // is already the selected one.
    CurrentTabButton().Select();
    ShowCurrentPage();
}

void SeasonPassMenu::GainFocusInternal() {
    // Brings prices, badges and progress up to date after another menu had the focus.
    SeasonPassMenuBase::GainFocusInternal();
    Refresh();
}

void SeasonPassMenu::TickInternal(float deltaTime) {
    CurrentPage().Tick(deltaTime);
    _timeLabel->SetText(TimeLeftText());
    SeasonPassMenuBase::TickInternal(deltaTime);
}

void SeasonPassMenu::PreHide() {
    SeasonPassMenuBase::PreHide();
    UiSystem->ShowCurrentMoneyType();
    // Only the button is deselected. The tab itself is kept, so the next opening starts from it.
    CurrentTabButton().Deselect();
}

SubMenu& SeasonPassMenu::CurrentPage() const {
    return *_pages[static_cast<int>(_selectedTab)];
}

MarketToggleButton& SeasonPassMenu::CurrentTabButton() const {
    return *_tabButtons[static_cast<int>(_selectedTab)];
}

void SeasonPassMenu::SetData() {
    for (const Ref<SubMenu>& page : _pages) {
        page->RefreshData();
        // A hide of zero seconds that is completed at once, with its callbacks run, so no page is
        // still fading when the selected one is shown.
        page->HideAnimated(0).Complete(Callbacks::Run);
    }
    ExtensionsUtil::LoadSpriteFromResources(*_headerBanner, SeasonPassConstants::ILLUSTRATIONS_FOLDER,
                                            CurrentPass()->Model()->StaticModel()->headerImageName);
}

void SeasonPassMenu::OnTabButtonSelected(MarketToggleButton& button) {
    // The position of the button is the value of the tab: 0 is Rewards and 1 is Quests.
    const auto tab = static_cast<Tab>(_tabButtons.IndexOf(Ref<MarketToggleButton>(button)));
    if (tab != _selectedTab) {
        // The old page must be hidden before the tab changes, because CurrentPage looks it up by
        // the selected tab.
        CurrentPage().HideAnimated(PageSeconds);
        _selectedTab = tab;
        ShowCurrentPage();
    }
}

void SeasonPassMenu::ShowCurrentPage() {
    // Runs when the page has finished appearing and reads the tab at that moment, so a running
    // tutorial hears of the rewards tab only if it is still selected.
    const auto tellTutorial = [this] {
        if (_selectedTab == Tab::Rewards && _tutorialSystem->IsAnyTutorialRunning()) {
            MessageBus->Notify(GrandRewardsTabSelectedEvent{});
        }
    };
    CurrentPage().GetNode().SetActive(true);
    Refresh();
    CurrentPage().ShowAnimated(PageSeconds).AppendCallback({this, tellTutorial});
}

} // namespace game
