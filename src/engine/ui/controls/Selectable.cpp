/*
 * Turns pointer events into one held state and draws it. A press is taken up when nothing is held
 * and the control can be pressed; what ends it goes through `Release`, which answers that
 * `onPress` with one `onRelease`. The sunk look also needs the pointer inside, so sliding off
 * raises the control without ending the hold, and sliding back sinks it again. Greying follows the
 * control's own switch, not its canvas groups.
 */
#include "engine/ui/controls/Selectable.h"

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Graphic.h"

namespace engine {

DESCRIBE(Selectable) {
    type.Property("interactable", &Selectable::IsInteractable, &Selectable::SetIsInteractable);
    type.Field("face", &Selectable::_face, false);
    FIELD_AS(_sinkDepth, "sinkDepth");
    FIELD_AS(_pressedScale, "pressedScale");
    FIELD_AS(_greysOut, "greysOut");
    FIELDS(onPress, onRelease);
}

void Selectable::SetIsInteractable(bool isInteractable) {
    _isInteractable = isInteractable;
    if (!isInteractable) {
        Release();
    }
    if (IsActiveAndEnabled()) {
        ShowInteractable();
    }
}

bool Selectable::CanBePressed() const {
    return _isInteractable && CanvasGroup::IsInteractableAt(GetNode());
}

void Selectable::OnPointerDown(PointerEvent& event) {
    if (_isHeld || !CanBePressed()) {
        return;
    }
    _isHeld = true;
    _isPointerInside = true;
    ShowSunk(true);
    onPress.Invoke();
}

void Selectable::OnPointerUp(PointerEvent& event) {
    Release();
}

void Selectable::OnPointerEnter(PointerEvent& event) {
    _isPointerInside = true;
    ShowSunk(IsPressed());
}

void Selectable::OnPointerExit(PointerEvent& event) {
    _isPointerInside = false;
    ShowSunk(false);
    if (event.isLifted) {
        Release(); // The input module may have held the release itself back.
    }
}

void Selectable::OnEnable() {
    ShowSunk(IsPressed());
    ShowInteractable();
}

void Selectable::OnDisable() {
    ShowSunk(false);
    if (_isHeld) {
        // If it is enabled again before the frame ends, the hold goes on and `OnEnable` sinks it
        // anew; otherwise the press ends then.
        StartLastingRoutine(ReleaseUnlessReenabled());
    }
}

void Selectable::Release() {
    // The flag falls before the event, so a handler that makes the control uninteractable finds
    // nothing held and cannot fire `onRelease` twice.
    if (!std::exchange(_isHeld, false)) {
        return;
    }
    ShowSunk(false);
    onRelease.Invoke();
}

// A widget that refreshes may switch its button off and on again under the finger.
Routine Selectable::ReleaseUnlessReenabled() {
    co_await EndOfFrame();
    if (!IsActiveAndEnabled()) {
        Release();
    }
}

void Selectable::ShowSunk(bool isSunk) {
    // The shift is relative, so a repeated call must do nothing: a face at 20 sinks by 8 to 12,
    // and sinking it twice would take it to 4.
    if (std::exchange(_isSunk, isSunk) == isSunk) {
        return;
    }
    if (_face) {
        _face->SetLocalPosition(_face->LocalPosition() + Vec3(0, isSunk ? -_sinkDepth : _sinkDepth, 0));
    }
    if (_pressedScale == 1) {
        return;
    }
    Node& node = GetNode();
    if (isSunk) {
        _restingScale = node.LocalScale();
        node.SetLocalScale(_restingScale * _pressedScale);
    } else if (node.LocalScale() == _restingScale * _pressedScale) { // Or else a tween has taken over.
        node.SetLocalScale(_restingScale);
    }
}

void Selectable::ShowInteractable() {
    const bool looksDisabled = _greysOut && !_isInteractable;
    if (std::exchange(_looksDisabled, looksDisabled) == looksDisabled) {
        return;
    }
    for (const Ref<Graphic>& graphic : GetNode().GetComponentsInChildren<Graphic>(Inactive::Include)) {
        const List<Ref<Selectable>> controls = graphic->GetNode().GetComponentsInParent<Selectable>();
        // A graphic within two nested controls stays grey until neither looks disabled, so
        // enabling the inner one does not brighten it under a disabled outer one.
        graphic->SetLooksDisabled(controls.Any([](const Ref<Selectable>& control) { return control->_looksDisabled; }));
    }
}

} // namespace engine
