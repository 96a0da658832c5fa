#pragma once

#include "engine/tween/Tween.h"
#include "game/ui/buttons/MarketButton.h"

namespace engine {
class Label;
}

namespace game {

/// A tab on a plain button. While it is selected it cannot be pressed.
class LawTabButton : public MarketButton {
public:
    void Initialize();
    void Dispose();
    void SubscribeToEvents() { onClick.Add({this, &LawTabButton::OnClicked}); }
    void UnSubscribeToEvents() { onClick.Remove({this, &LawTabButton::OnClicked}); }

    int Index() const { return _index; }
    void SetIndex(int index) { _index = index; }
    bool IsSelected() const { return _isSelected; }

    Sequence Select();
    Sequence Unselect();
    void SelectInstantly();
    void UnselectInstantly() { Unselect().Complete(Callbacks::Run); }

    Event<LawTabButton&> onSelected;

protected:
    virtual Sequence SelectInternal() = 0;
    virtual Sequence UnselectInternal() = 0;

    void StartClick() override;
    void ReleaseClick() override;

private:
    void OnClicked() { onSelected.Invoke(*this); }

    int _index = 0;
    bool _isSelected = false;
};

/// A tab that changes its colours, and shows its icon while it is selected.
class MenuTabButton : public LawTabButton {
public:
    static void Describe(Type<MenuTabButton>& type);

protected:
    Sequence SelectInternal() override;
    Sequence UnselectInternal() override;

private:
    Sequence TintTo(Color label, Color background);

    Ref<Label> _label;
    Ref<Image> _icon;
    Color _selectedLabelColor;
    Color _unselectedLabelColor;
    Color _selectedBackColor;
    Color _unselectedBackColor;
};

/// The tabs below it, of which one is current. Taps that come while it is changing over are dropped.
class LawTabButtonsGroup : public Component {
public:
    static void Describe(Type<LawTabButtonsGroup>& type);

    void Initialize();
    void Dispose();

    /// Tells nobody, and ignores an index that has no tab.
    void SelectInstantly(int index);
    const List<Ref<LawTabButton>>& TabButtons() const { return _tabButtons; }
    const Ref<LawTabButton>& CurrentTabButton() const { return _currentTabButton; }

    Event<LawTabButton&> OnTabSelected; ///< At the tap, before the change has been animated.

private:
    void ChangeTo(LawTabButton& tab);
    void RebuildLayout();

    Ref<Node> _layoutRoot; ///< By default its own node.
    List<Ref<LawTabButton>> _tabButtons;
    Ref<LawTabButton> _currentTabButton;
    Sequence _sequence;
};

} // namespace game
