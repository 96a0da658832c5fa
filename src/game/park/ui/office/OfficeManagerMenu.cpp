/*
 * Shows the office's pages one at a time and fades between them. A tap on a tab button, or an
 * opening of the menu, ends in ShowTab, which finishes any running fade, starts the old page's
 * fade out and then the new one's fade in. The two fades are kept in _hiding and _showing, so that
 * the next change can complete them first. Pages and buttons are found by the number of their Tab
 * value, so both lists must keep that order.
 */
#include "game/park/ui/office/OfficeManagerMenu.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/build_office/BuildOfficeMenu.h"
#include "game/park/ui/office/OfficeManagerTab.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/submenus/MarketToggleButton.h"
#include "game/ui/utils/Parallax.h"

namespace game {
namespace {

constexpr float TabChangeSeconds = 0.2f;

} // namespace

void GalvoraUISystem::ShowOfficeManagerMenu(eOfficeManagerTab tabSelected) {
    // With this test on, only the Stats tab still opens this menu. Any other tab leads to the
    // standard page of the build menu.
    if (TestABUtils::CarnivalRevamp() && tabSelected != eOfficeManagerTab::Stats) {
        auto& buildOffice = GetMenu<BuildOfficeMenu>();
        buildOffice.SetSubmenuOnShow(BuildOfficeMenu::eSubmenu::STANDARD);
        ShowMenu(buildOffice);
        return;
    }
    auto& menu = GetMenu<OfficeManagerMenu>();
    menu.SetSelectedTab(tabSelected);
    ShowMenu(menu);
}

DESCRIBE(OfficeManagerMenu) {
    INJECT(_marketSystem);
    FIELDS(_tabsArea, _tabs, _buildingsAlert, _background);
}

void OfficeManagerMenu::SetSelectedTab(Tab tab) {
    // Must come before the selection changes, since pending fades belong to the old tab. The new
    // tab is only stored here, and PreShow is what brings it up.
    FinishTabChange();
    _selectedTab = tab;
    for (const Ref<MarketToggleButton>& button : _tabButtons) {
        button->GetNode().SetActive(false);
    }
}

void OfficeManagerMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    // Inactive buttons are included, or hidden ones would be missing and shift the indices that
    // ButtonOf and OnTabButtonSelected rely on.
    _tabButtons = _tabsArea->GetNode().GetComponentsInChildren<MarketToggleButton>(Inactive::Include);
    _background->Initialize();
    for (const Ref<OfficeManagerTab>& tab : _tabs) {
        tab->Initialize();
        // A hide of zero length, completed at once. The page's node is switched off by the
        // sequence's callback, hence Callbacks::Run.
        HideTab(*tab, 0).Complete(Callbacks::Run);
    }
    for (const Ref<MarketToggleButton>& button : _tabButtons) {
        button->Initialize();
    }
    SelectTab(Tab::Buildings, 0);
}

void OfficeManagerMenu::DisposeInternal() {
    MarketMenu::DisposeInternal();
    for (const Ref<OfficeManagerTab>& tab : _tabs) {
        tab->Dispose();
    }
}

void OfficeManagerMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    for (const Ref<MarketToggleButton>& button : _tabButtons) {
        Listen(button->onSelected, {this, &OfficeManagerMenu::OnTabButtonSelected});
    }
    for (const Ref<OfficeManagerTab>& tab : _tabs) {
        Listen(tab->OnOperationPerformed, {this, &OfficeManagerMenu::RefreshBuildingsAlert});
    }
}

void OfficeManagerMenu::PreShow() {
    MarketMenu::PreShow();
    FinishTabChange();
    RefreshBuildingsAlert();
    for (const Ref<OfficeManagerTab>& tab : _tabs) {
        tab->GetNode().SetActive(false);
    }
    // All pages are off by now and the tab is already the selected one, so ShowTab has nothing to
    // fade out and only fades this page in.
    SelectTab(_selectedTab, TabChangeSeconds);
}

void OfficeManagerMenu::PreHide() {
    MarketMenu::PreHide();
    FinishTabChange();
    // The button is looked up now, not when the fade ends, so the right one is deselected even if
    // another tab has been chosen by then.
    _hiding = HideTab(CurrentTab(), TabChangeSeconds)
                  .AppendCallback({&ButtonOf(_selectedTab), &MarketToggleButton::Deselect});
}

void OfficeManagerMenu::TickInternal(float deltaTime) {
    MarketMenu::TickInternal(deltaTime);
    _background->Tick(deltaTime);
}

void OfficeManagerMenu::SelectTab(Tab tab, float duration) {
    ButtonOf(tab).Select();
    ShowTab(tab, duration);
}

void OfficeManagerMenu::ShowTab(Tab tab, float duration) {
    // Comes before the assignments below, which would otherwise replace the handles of fades that
    // still run.
    FinishTabChange();
    if (tab != _selectedTab) {
        _hiding = HideTab(CurrentTab(), TabChangeSeconds);
    }
    _selectedTab = tab;
    CurrentTab().GetNode().SetActive(true);
    _showing = CurrentTab().ShowAnimated(duration);
}

Sequence OfficeManagerMenu::HideTab(OfficeManagerTab& tab, float duration) {
    return tab.HideAnimated(duration).AppendCallback({&tab, [&tab] { tab.GetNode().SetActive(false); }});
}

/// A fade that ended later would hide the tab that has come back in the meantime.
void OfficeManagerMenu::FinishTabChange() {
    _showing.Complete(Callbacks::Run);
    _hiding.Complete(Callbacks::Run);
}

void OfficeManagerMenu::RefreshBuildingsAlert() {
    _buildingsAlert->SetActive(_marketSystem->CanBuildNewCommonGenerator());
}

void OfficeManagerMenu::OnTabButtonSelected(MarketToggleButton& button) {
    // The button's place in the list is its Tab value. A tap on the tab already shown is ignored,
    // so its fade does not start again.
    const auto tab = static_cast<Tab>(_tabButtons.IndexOf(Ref<MarketToggleButton>(button)));
    if (tab != _selectedTab) {
        ShowTab(tab, TabChangeSeconds);
    }
}

OfficeManagerTab& OfficeManagerMenu::CurrentTab() const {
    return *_tabs[static_cast<int>(_selectedTab)];
}

MarketToggleButton& OfficeManagerMenu::ButtonOf(Tab tab) const {
    return *_tabButtons[static_cast<int>(tab)];
}

} // namespace game
