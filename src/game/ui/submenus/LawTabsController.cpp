/*
 * Keeps the panel behind a row of tabs in step with the selected tab. A tap travels from the
 * button group through OnTabSelected to ShowTabContent, which swaps the panels and remembers the
 * new index. Initialize must come first, since it lets the group collect its tabs, hides the
 * panels and connects the two.
 */
#include "game/ui/submenus/LawTabsController.h"

#include "engine/ui/CanvasGroup.h"
#include "game/ui/animations/UIAnimations.h"
#include "game/ui/tabs/LawTabButton.h"

namespace game {
namespace {

constexpr float TabFadeSeconds = 0.2f;

} // namespace

DESCRIBE(LawTabsContent) {
    FIELDS(_tabsContent);
}

void LawTabsContent::ShowTabContent(int index) {
    // Hidden without a fade, so two panels never overlap here. On the first call the remembered
    // index is 0, whose panel Initialize has already hidden, so this changes nothing.
    HideTabContentInstantly(_currentActiveTabContentIndex);
    _tabsContent[index]->GetNode().SetActive(true);
    UIAnimations::ShowGroupFadeIn(*_tabsContent[index], TabFadeSeconds);
    _currentActiveTabContentIndex = index;
}

void LawTabsContent::HideTabContent(int index) {
    UIAnimations::HideGroupFadeOut(*_tabsContent[index], TabFadeSeconds);
    _tabsContent[index]->GetNode().SetActive(false);
}

void LawTabsContent::ShowTabContentInstantly(int index) {
    _tabsContent[index]->SetAlpha(1);
    _tabsContent[index]->GetNode().SetActive(true);
    _currentActiveTabContentIndex = index;
}

void LawTabsContent::HideTabContentInstantly(int index) {
    _tabsContent[index]->SetAlpha(0);
    _tabsContent[index]->GetNode().SetActive(false);
}

void LawTabsContent::HideAllTabContentsInstantly() {
    for (int index = 0; index < _tabsContent.Count(); ++index) {
        HideTabContentInstantly(index);
    }
}

DESCRIBE(LawTabsController) {
    FIELDS(_lawTabButtonsGroup, _lawTabsContent);
}

void LawTabsController::Initialize() {
    _lawTabButtonsGroup->Initialize();
    _lawTabsContent->Initialize();
    _lawTabButtonsGroup->OnTabSelected.Add({this, &LawTabsController::OnTabSelected});
}

void LawTabsController::Dispose() {
    _lawTabButtonsGroup->OnTabSelected.RemoveAllOf(this);
}

void LawTabsController::SelectTabInstantly(int index) {
    // The group raises no OnTabSelected for an instant selection, so the panel has to be shown by
    // a separate call.
    _lawTabButtonsGroup->SelectInstantly(index);
    _lawTabsContent->ShowTabContentInstantly(index);
}

void LawTabsController::OnTabSelected(LawTabButton& tab) {
    // The tab's index is used directly as the panel's position, so _tabsContent must be in the
    // same order as the group's tabs.
    _lawTabsContent->ShowTabContent(tab.Index());
}

} // namespace game
