/*
 * Lets one tab of a row be current and animates the change to another. A click goes from the tab's
 * onClick through onSelected to the group's ChangeTo, which plays the old tab's unselecting and
 * the new one's selecting together. The running sequence also serves as the lock against further
 * taps. The tab base class keeps the selected flag, and subclasses supply the animations.
 */
#include "game/ui/tabs/LawTabButton.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"

namespace game {

namespace {

constexpr float PressedTabScale = 0.9f;
constexpr float IconFadeInSeconds = 0.1f;

} // namespace

void LawTabButton::Initialize() {
    // Clears earlier handlers, so that initializing again does not make a click count twice.
    Dispose();
    SubscribeToEvents();
}

void LawTabButton::Dispose() {
    onSelected.Clear();
    UnSubscribeToEvents();
}

Sequence LawTabButton::Select() {
    // A tab that is already selected answers an empty sequence, which callers can join without
    // replaying the animation.
    return std::exchange(_isSelected, true) ? NewSequence() : SelectInternal();
}

Sequence LawTabButton::Unselect() {
    _isSelected = false;
    return UnselectInternal();
}

void LawTabButton::SelectInstantly() {
    _isSelected = true;
    // Completed at once with its callbacks, so the tab takes its final look without a visible
    // animation.
    SelectInternal().Complete(Callbacks::Run);
}

void LawTabButton::StartClick() {
    if (!_isSelected) {
        _isPressedDown = true;
        Shrink(PressedTabScale);
    }
}

void LawTabButton::ReleaseClick() {
    _isPressedDown = false;
    SpringBack();
    OnClickDetected();
}

DESCRIBE(MenuTabButton) {
    FIELDS(_label, _selectedLabelColor, _unselectedLabelColor, _selectedBackColor, _unselectedBackColor);
    OPTIONAL_FIELDS(_icon);
}

Sequence MenuTabButton::SelectInternal() {
    const Sequence sequence = TintTo(_selectedLabelColor, _selectedBackColor);
    // The icon fades in after the tint, whereas on unselecting it fades out along with it.
    return _icon ? sequence.Append(Tweens::Fade(*_icon, 1, IconFadeInSeconds)) : sequence;
}

Sequence MenuTabButton::UnselectInternal() {
    const Sequence sequence = TintTo(_unselectedLabelColor, _unselectedBackColor);
    return _icon ? sequence.Join(Tweens::Fade(*_icon, 0, AnimSeconds)) : sequence;
}

Sequence MenuTabButton::TintTo(Color label, Color background) {
    return NewSequence()
        .Append(Tweens::Tint(*_label, label, AnimSeconds))
        .Join(Tweens::Tint(*Background(), background, AnimSeconds));
}

DESCRIBE(LawTabButtonsGroup) {
    OPTIONAL_FIELDS(_layoutRoot);
}

void LawTabButtonsGroup::Initialize() {
    _tabButtons = GetNode().GetComponentsInChildren<LawTabButton>(Inactive::Include);
    for (int index = 0; index < _tabButtons.Count(); ++index) {
        LawTabButton& tab = *_tabButtons[index];
        // Must come before the handler is added, because Initialize clears onSelected.
        tab.Initialize();
        tab.SetIndex(index);
        tab.onSelected.Add({this, &LawTabButtonsGroup::ChangeTo});
    }
}

void LawTabButtonsGroup::Dispose() {
    for (const Ref<LawTabButton>& tab : _tabButtons) {
        tab->Dispose();
    }
}

void LawTabButtonsGroup::SelectInstantly(int index) {
    if (!_tabButtons.HasIndex(index)) {
        return;
    }
    // Killed and not completed, so the pending callback cannot make its own tab current after this
    // selection.
    _sequence.Kill();
    // Goes through the whole row, because a killed change may have left a tab other than the
    // current one marked as selected.
    for (const Ref<LawTabButton>& tab : _tabButtons) {
        tab->UnselectInstantly();
    }
    _currentTabButton = _tabButtons[index];
    _currentTabButton->SelectInstantly();
    RebuildLayout();
}

void LawTabButtonsGroup::ChangeTo(LawTabButton& tab) {
    if (_currentTabButton == &tab || _sequence) {
        return;
    }
    // The tabs may change size while animating, so the layout is rebuilt on each update.
    _sequence = NewSequence().SetLink(*this).OnUpdate({this, &LawTabButtonsGroup::RebuildLayout});
    if (_currentTabButton) {
        _sequence.Append(_currentTabButton->Unselect());
    }
    const auto makeCurrent = [this, next = Ref<LawTabButton>(tab)] { _currentTabButton = next; };
    // Joined to the unselecting, so both run at the same time. CurrentTabButton still answers the
    // old tab until the callback at the end.
    _sequence.Join(tab.Select()).AppendCallback({this, makeCurrent});
    OnTabSelected.Invoke(tab);
}

void LawTabButtonsGroup::RebuildLayout() {
    Layout::RebuildNow(_layoutRoot ? *_layoutRoot : GetNode());
}

} // namespace game
