/*
 * Shows a row of dots, some of them numbered, whose look follows their toggles. The group takes
 * dots from a pool, switches them off and appends them to its list; SelectDotsNumber then turns on
 * the leading ones. A toggle change reaches ShowState, which picks the look for the current state,
 * starts it and raises the matching event. Dispose gives the dots back to the pool.
 */
#include "game/ui/tabs/ToggleDot.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/pools/SceneObjectPool.h"

namespace game {

namespace {

constexpr float PressedDotScale = 0.9f;

/// The part of the change that passes before a dot starts to shrink.
constexpr float ShrinkDelayPart = 0.1f;

} // namespace

DESCRIBE(ToggleDot) {
    type.Requires<Toggle>();
    FIELDS(_element, _selectedColor, _unselectedColor, _normalSize, _expandedSize, _animationDuration);
    OPTIONAL_FIELDS(_icon, _spriteUnselected, _spriteSelected);
}

void ToggleDot::SubscribeToEvents() {
    // Keeps a repeated call from connecting ShowState twice.
    UnSubscribeToEvents();
    Control().onValueChanged.Add({this, &ToggleDot::ShowState});
    _isSubscribedToEvents = true;
}

void ToggleDot::UnSubscribeToEvents() {
    Control().onValueChanged.RemoveAllOf(this);
    _isSubscribedToEvents = false;
}

void ToggleDot::OnPointerDown(PointerEvent& event) {
    event.Use();
    // A selected dot, or one already held down, does not shrink again.
    if (!Interactable() || _isPressedDown || IsSelected()) {
        return;
    }
    // The old scaling must end first, or it would compete with the new one for the same node.
    Tweens::Kill(GetNode());
    Tweens::Scale(GetNode(), PressedDotScale, _animationDuration);
    _isPressedDown = true;
}

void ToggleDot::OnPointerUp(PointerEvent& event) {
    event.Use();
    if (!Interactable()) {
        return;
    }
    Tweens::Kill(GetNode());
    // Once back at full size, the dot shows its state again, which also raises onSelected or
    // onDeselected a further time. Listeners must therefore cope with repeated events for an
    // unchanged state.
    Tweens::Scale(GetNode(), 1.0f, _animationDuration).SetEase(Ease::OutBack).OnComplete({this, &ToggleDot::ShowState});
    _isPressedDown = false;
}

void ToggleDot::ShowState() {
    if (IsSelected()) {
        OnSelected(_animationDuration);
    } else {
        OnDeselected(_animationDuration);
    }
}

void ToggleDot::OnSelected(float duration) {
    ShowLook(Tweens::PreferredSize(*_element, _expandedSize, duration), _spriteSelected, _selectedColor, duration);
    onSelected.Invoke(*this);
}

void ToggleDot::OnDeselected(float duration) {
    // The shrink waits for a tenth of the time and takes the rest: for a duration of 1 s it starts
    // at 0.1 s, lasts 0.9 s and so ends together with the tint.
    const float delay = duration * ShrinkDelayPart;
    const Tween shrink = Tweens::PreferredSize(*_element, _normalSize, duration - delay).SetDelay(delay);
    ShowLook(shrink, _spriteUnselected, _unselectedColor, duration);
    onDeselected.Invoke(*this);
}

void ToggleDot::ShowLook(const Tween& resize, const Ref<Sprite>& sprite, Color color, float duration) {
    const Sequence sequence = NewSequence().SetId("UI").Append(resize);
    // A dot without an icon still resizes, because the sequence has been created by now.
    if (!_icon) {
        return;
    }
    _icon->SetSprite(sprite);
    // With no time to animate, the colour is set directly and not through a tween of zero length.
    if (duration > 0) {
        sequence.Insert(0, Tweens::Tint(*_icon, color, duration));
    } else {
        _icon->SetColor(color);
    }
}

DESCRIBE(ToggleDotCounted) {
    FIELDS(_countLabel);
}

void ToggleDotCounted::SetCount(int index) {
    _index = index;
    // The index counts from 0 and the label from 1, so index 0 reads "1".
    _countLabel->SetText(std::to_string(index + 1));
}

void ToggleDotCounted::OnSelected(float duration) {
    ToggleDot::OnSelected(duration);
    // The label takes the same colour and time as the icon, but has a tween of its own, since the
    // base class does not know the label.
    Tweens::Tint(*_countLabel, _selectedColor, duration).SetId("UI");
}

void ToggleDotCounted::OnDeselected(float duration) {
    ToggleDot::OnDeselected(duration);
    Tweens::Tint(*_countLabel, _unselectedColor, duration).SetId("UI");
}

DESCRIBE(ToggleDotGroup) {
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    FIELDS(_dotsParent, _dotsCounted);
}

void ToggleDotGroup::CreateDots(int count) {
    for (int created = 0; created < count; ++created) {
        const Ref<Node> dot = _gameplayPool->getObject(_dotsCounted ? COUNTED_CHECK_DOTS : DEFAULT_CHECK_DOTS);
        dot->SetParent(_dotsParent, Keep::Local);
        Toggle& toggle = *dot->GetComponent<Toggle>();
        toggle.SetGroup(this);
        // A dot can come back from the pool still switched on, because Dispose does not reset its
        // toggle.
        Switch(toggle, false);
        if (const Ref<ToggleDotCounted> counted = dot->GetComponent<ToggleDotCounted>()) {
            // Read before the dot is added, so the count is its index. With three dots present,
            // the next gets index 3 and shows "4"; a second call thus continues the numbering.
            counted->SetCount(_checkDots.Count());
        }
        _checkDots.Add(dot->GetComponent<ToggleDot>());
        _checkDots.Last()->Initialize();
    }
}

void ToggleDotGroup::Dispose() {
    // The list is emptied before the loop, so a second Dispose finds nothing to return twice.
    for (const Ref<ToggleDot>& dot : std::exchange(_checkDots, {})) {
        // Disconnected before it goes back, so that later changes of the pooled toggle do not
        // reach this dot's handler.
        dot->UnSubscribeToEvents();
        _gameplayPool->unloadObject(dot->GetNode());
    }
}

void ToggleDotGroup::SelectDotsNumber(int count) {
    for (int index = 0; index < _checkDots.Count(); ++index) {
        // With five dots and a count of 3, indices 0 to 2 are switched on, 3 and 4 off. A count of
        // 0 switches them all off, and one beyond the list switches them all on.
        Switch(*_checkDots[index]->GetComponent<Toggle>(), index < count);
    }
}

} // namespace game
