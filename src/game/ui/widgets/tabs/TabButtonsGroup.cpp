/*
 * Runs a row of tabs in which a click selects one tab and releases the one before. Initialization
 * numbers the tabs by their place in the array, and those numbers drive clicks, selection and the
 * listener's call.
 */
#include "game/ui/widgets/tabs/TabButtonsGroup.h"

#include "game/ui/animations/UIVisibilityAnimationBase.h"
#include "game/ui/widgets/base/SelectionAnimation.h"

namespace game {

DESCRIBE(TabButton) {
    OPTIONAL_FIELDS(_selectAnimation);
}

Sequence TabButton::Select(bool instantly) {
    // Select and Unselect share _sequence and differ only in the direction they pass.
    return AnimateSelection(_sequence, _selectAnimation, true, instantly);
}

Sequence TabButton::Unselect(bool instantly) {
    return AnimateSelection(_sequence, _selectAnimation, false, instantly);
}

void TabButton::InitializeInternal() {
    GalvoraButton::InitializeInternal();
    if (_selectAnimation) {
        _selectAnimation->Initialize();
    }
}

void TabButton::DisposeInternal() {
    GalvoraButton::DisposeInternal();
    if (_selectAnimation) {
        _selectAnimation->Dispose();
    }
}

DESCRIBE(TabButtonsGroup) {
    FIELDS(_tabButtons);
}

void TabButtonsGroup::InitializeInternal() {
    // Tabs set in the fields keep their order; otherwise children are collected, inactive ones
    // included.
    if (_tabButtons.IsEmpty()) {
        _tabButtons = GetNode().GetComponentsInChildren<TabButton>(Inactive::Include);
    }
    for (int index = 0; index < _tabButtons.Count(); ++index) {
        TabButton& tab = *_tabButtons[index];
        tab.Initialize();
        tab.SetIndex(index);
        tab.SetInteractable(true);
        // Every tab starts unselected and pressable, without animation.
        tab.Unselect(true);
    }
}

void TabButtonsGroup::DisposeInternal() {
    for (const Ref<TabButton>& tab : _tabButtons) {
        tab->Dispose();
    }
    _selectedTab = nullptr;
}

void TabButtonsGroup::SubscribeToEventsInternal() {
    for (const Ref<TabButton>& tab : _tabButtons) {
        // The handler holds the tab weakly, so the tab's own event does not keep it alive.
        Listen(tab->onClick, {this, [this, clicked = Weak<TabButton>(tab)] { OnTabSelected(clicked->Index()); }});
    }
}

void TabButtonsGroup::Select(int tabIndex, bool instantly, bool triggerCallbacks) {
    const Ref<TabButton> tab = GetTabButton(tabIndex);
    if (_selectedTab && _selectedTab->Index() == tabIndex) {
        // Selecting the current tab again shows it at once, whatever instantly says.
        tab->Select(true);
    } else {
        if (_selectedTab) {
            _selectedTab->Unselect(instantly);
            _selectedTab->SetInteractable(true);
        }
        tab->Select(instantly);
    }
    tab->SetInteractable(false);
    _selectedTab = tab;

    if (triggerCallbacks) {
        _listener->OnTabSelected(tab->Index(), _prevTabIndex);
    }
    // Updated after the listener is told, so it hears the old index: going from tab 0 to tab 2
    // reports (2, 0). Before a first selection the previous index is empty.
    _prevTabIndex = tab->Index();
}

Ref<Node> TabButtonsGroup::GetTabSceneObject(int index) const {
    const Ref<TabButton> tab = GetTabButton(index);
    return tab ? &tab->GetNode() : nullptr;
}

Ref<TabButton> TabButtonsGroup::GetTabButton(int index) const {
    // With three tabs, index 7 gives tab 2 and -1 gives tab 0; an empty row gives null.
    return _tabButtons.IsEmpty() ? nullptr : _tabButtons[Clamp(index, 0, _tabButtons.Count() - 1)];
}

void TabButtonsGroup::OnTabSelected(int selectedIndex) {
    Select(selectedIndex, false, true);
}

} // namespace game
