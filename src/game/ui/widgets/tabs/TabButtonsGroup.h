#pragma once

#include "game/ui/buttons/GalvoraButton.h"

namespace game {

class UIVisibilityAnimationBase;

/// One tab of a `TabButtonsGroup`. Its select animation is shown while it is the selected one.
class TabButton : public GalvoraButton {
public:
    static void Describe(Type<TabButton>& type);

    int Index() const { return _index; }
    void SetIndex(int index) { _index = index; }

    virtual Sequence Select(bool instantly);
    virtual Sequence Unselect(bool instantly);

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;

    Ref<UIVisibilityAnimationBase> _selectAnimation;

private:
    Sequence _sequence;
    int _index = 0;
};

class ITabButtonEventsListener : public virtual Object {
public:
    virtual void OnTabSelected(int selectedTabIndex, std::optional<int> prevTabIndex) = 0;
};

/// A row of tabs. It keeps one selected, which then cannot be pressed, and tells its listener which that is.
class TabButtonsGroup : public BaseWidget {
public:
    static void Describe(Type<TabButtonsGroup>& type);

    void SetListener(const Ref<ITabButtonEventsListener>& listener) { _listener = listener; }

    /// An index beyond the row means the tab at that end.
    void Select(int tabIndex, bool instantly, bool triggerCallbacks);
    Ref<TabButton> SelectedTab() const { return _selectedTab; }

    /// Forgets the selection without changing how the tab looks.
    void ResetSelectedTab() { _selectedTab = nullptr; }
    Ref<Node> GetTabSceneObject(int index) const;

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;

    Array<Ref<TabButton>> _tabButtons; ///< By default all those below it.
    Weak<ITabButtonEventsListener> _listener;
    std::optional<int> _prevTabIndex;
    Ref<TabButton> _selectedTab;

private:
    Ref<TabButton> GetTabButton(int index) const;
    void OnTabSelected(int selectedIndex);
};

} // namespace game
