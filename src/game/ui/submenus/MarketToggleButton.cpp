/*
 * Drives the look of a tab from the toggle on the same component's node. Select and Deselect
 * merely set the toggle; its change event then reaches OnValueChanged, which starts the matching
 * animation and tells the listeners. Hence nothing is animated or announced for a change while the
 * button is unsubscribed. Pointer presses are a separate path that handles the scale and the sound
 * and leaves the toggle alone.
 */
#include "game/ui/submenus/MarketToggleButton.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/controls/Toggle.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/ui/menus/Menu.h"

namespace game {
namespace {

constexpr float PressedScale = 0.9f;
constexpr const char* TabSound = "ui_tab";

// Shares of an animation's time.
constexpr float NameFadeShare = 0.25f;
// The shrink takes the last 90% of the time, and the same share marks the moment when the
// background sprite is swapped back.
constexpr float ShrinkShare = 0.9f;

} // namespace

DESCRIBE(MarketToggleButton) {
    type.Requires<Toggle>();
    INJECT_OPTIONAL(_audioSystem);
    FIELDS(_element, _background, _normalSize, _expandedSize, _normalBackground, _expandedBackground,
           _normalBackgroundColor, _normalLabelColor, _normalIconColor, _expandedBackgroundColor, _expandedLabelColor,
           _expandedIconColor, _animationDuration, onSelected, onDeselected);
    OPTIONAL_FIELDS(_label, _icon, _nameGroup);
}

void MarketToggleButton::Initialize() {
    SubscribeToEvents();
    Deselect();
    // Applies the normal look directly, so it does not depend on the toggle having changed, and
    // completes it at once so that no animation is seen.
    ShowDeselectedAnimation(_animationDuration).Complete(Callbacks::Run);
}

void MarketToggleButton::SubscribeToEvents() {
    // Removing the handler first keeps a repeated call from adding it twice, which would run each
    // animation and event twice.
    UnSubscribeToEvents();
    GetToggle().onValueChanged.Add({this, &MarketToggleButton::OnValueChanged});
    _isSubscribedToEvents = true;
}

void MarketToggleButton::UnSubscribeToEvents() {
    GetToggle().onValueChanged.Remove({this, &MarketToggleButton::OnValueChanged});
    _isSubscribedToEvents = false;
}

void MarketToggleButton::Select() {
    GetToggle().SetIsOn(true);
}

void MarketToggleButton::Deselect() {
    GetToggle().SetIsOn(false);
}

bool MarketToggleButton::IsSelected() const {
    return GetToggle().IsOn();
}

bool MarketToggleButton::Interactable() const {
    return GetToggle().IsInteractable();
}

void MarketToggleButton::SetInteractable(bool isInteractable) {
    GetToggle().SetIsInteractable(isInteractable);
}

Toggle& MarketToggleButton::GetToggle() const {
    return *GetComponent<Toggle>();
}

void MarketToggleButton::OnValueChanged(bool isOn) {
    if (isOn) {
        OnSelected(_animationDuration);
    } else {
        OnDeselected(_animationDuration);
    }
}

void MarketToggleButton::OnSelected(float duration) {
    // The animation is started before the listeners are told, so they are called at its beginning
    // and not at its end.
    ShowSelectedAnimation(duration);
    onSelected.Invoke(*this);
}

void MarketToggleButton::OnDeselected(float duration) {
    ShowDeselectedAnimation(duration);
    onDeselected.Invoke(*this);
}

Sequence MarketToggleButton::ShowSelectedAnimation(float duration) {
    const Sequence sequence = NewSequence().SetId(UIConstants::SequenceId).SetLink(*this);
    sequence.Append(Tweens::PreferredSize(*_element, _expandedSize, duration));
    // Swapped at time 0, so that the button already has its expanded background while it grows.
    sequence.InsertCallback(0, {this, [this] { _background->SetSprite(_expandedBackground); }});
    Recolor(sequence, _expandedBackgroundColor, _expandedLabelColor, _expandedIconColor, duration);
    if (_nameGroup) {
        // The name fades in during the last quarter: with a duration of 0.2 s it starts at 0.15 s
        // and takes 0.05 s, when the button is nearly at full width.
        sequence.Insert(duration * (1 - NameFadeShare), Tweens::Fade(*_nameGroup, 1, duration * NameFadeShare));
    }
    return sequence;
}

Sequence MarketToggleButton::ShowDeselectedAnimation(float duration) {
    const Sequence sequence = NewSequence().SetId(UIConstants::SequenceId).SetLink(*this);
    if (_nameGroup) {
        sequence.Append(Tweens::Fade(*_nameGroup, 0, duration * NameFadeShare));
    }
    Recolor(sequence, _normalBackgroundColor, _normalLabelColor, _normalIconColor, duration);
    // With a duration of 0.2 s the shrink starts at 0.02 s and takes 0.18 s, so it ends together
    // with the recolouring. The name has faded out by 0.05 s.
    sequence.Insert(duration * (1 - ShrinkShare),
                    Tweens::PreferredSize(*_element, _normalSize, duration * ShrinkShare));
    // The expanded sprite stays for most of the shrink and gives way at 0.18 s of 0.2 s.
    sequence.InsertCallback(duration * ShrinkShare, {this, [this] { _background->SetSprite(_normalBackground); }});
    return sequence;
}

void MarketToggleButton::Recolor(const Sequence& sequence, Color background, Color label, Color icon, float duration) {
    // The tints are inserted at 0 and not appended, so they run beside the resizing whatever the
    // caller has added before.
    sequence.Insert(0, Tweens::Tint(*_background, background, duration));
    if (_label) {
        sequence.Insert(0, Tweens::Tint(*_label, label, duration));
    }
    if (_icon) {
        sequence.Insert(0, Tweens::Tint(*_icon, icon, duration));
    }
}

void MarketToggleButton::OnPointerDown(PointerEvent& event) {
    event.Use();
    // A selected tab does not react to a press, and a second pointer cannot restart the shrinking.
    if (Interactable() && !_isPressedDown && !IsSelected()) {
        ScaleTo(PressedScale, Ease::OutQuad);
        _isPressedDown = true;
    }
}

void MarketToggleButton::OnPointerUp(PointerEvent& event) {
    event.Use();
    if (Interactable()) {
        ScaleTo(1, Ease::OutBack);
        // The exchange clears the flag and also tells whether the press had been accepted. A
        // release after an ignored press, as on a selected tab, is therefore silent.
        if (std::exchange(_isPressedDown, false) && _audioSystem) {
            _audioSystem->Play(TabSound);
        }
    }
}

void MarketToggleButton::ScaleTo(float scale, Ease ease) {
    // Ends the previous scaling first; otherwise a quick tap would leave the press and the release
    // pulling the scale in different directions.
    Tweens::Kill(GetNode());
    Tweens::Scale(GetNode(), scale, _animationDuration).SetEase(ease);
}

} // namespace game
