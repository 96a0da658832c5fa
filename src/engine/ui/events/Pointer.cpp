/*
 * Turns the frame-by-frame state of one finger into calls on UI nodes and on colliders in the
 * world. Follow drives it: it updates the flags, hovers, then presses, drags or lifts by phase.
 * Both ways to end, Lift and Cancel, go through Finish, after which Follow only refreshes position
 * and flags. The steps share _event, which UI handlers get by reference, so the order in which its
 * fields are set decides what a handler sees.
 */
#include "engine/ui/events/Pointer.h"

#include "engine/ui/events/ColliderExitHandler.h"
#include "engine/ui/events/EventSystem.h"
#include "engine/ui/events/Handlers.h"

namespace engine {

namespace {

// A null target is refused here, so callers need no check of their own. Without a module every
// real target is allowed.
bool IsAllowed(const Ref<Node>& target, InputModule::Step step) {
    const Ref<InputModule> module = EventSystem::CurrentModule();
    return target && (!module || module->Allows(*target, step));
}

// Press and Lift both use this, so a release is compared with the press by the same rule, even on
// a graphic without a control.
Ref<Node> TargetOf(const Ref<Node>& graphic) {
    const Ref<Node> control = Pointer::ControlOf(graphic);
    return control ? control : graphic;
}

} // namespace

Pointer::Pointer(const Touch& touch) {
    _event.fingerId = touch.fingerId;
    _event.pressPosition = touch.position;
}

void Pointer::Follow(const Touch& touch, const Ref<Node>& graphic) {
    _event.position = touch.position;
    _event.delta = touch.delta;
    _isOverUI = static_cast<bool>(graphic);
    // Nothing clears this again, so a finger that came down on the UI and slid off it still counts
    // as over the UI.
    _cameDownOnUI |= _isOverUI && touch.phase == TouchPhase::Began;
    _hasTravelled |= glm::distance(touch.position, _event.pressPosition) >= EventSystem::DragThreshold();
    // Must come before the return below: Refuse sets the flag and finishes the pointer at once,
    // and only this line can clear it later.
    _isStray &= !_hasTravelled && Input::TouchCount() == 1;
    if (_isFinished) {
        return;
    }
    if (touch.phase == TouchPhase::Canceled) {
        Cancel();
        return;
    }

    // Press and Lift read the hovered node from the event, so it has to be current before either
    // runs.
    Hover(graphic);
    if (touch.phase == TouchPhase::Began) {
        Press();
    } else if (touch.delta != Vec2(0)) {
        Drag();
        // Over the UI there is no pressable collider, so sliding onto a graphic also counts as
        // leaving.
        if (_collider && PressableCollider() != _collider) {
            LeaveCollider();
        }
    }
    // Not an else branch: movement in the last frame is still handled as a drag before the lift.
    if (touch.phase == TouchPhase::Ended) {
        Lift();
    }
}

void Pointer::Cancel() {
    if (_isFinished) {
        return;
    }
    // Leaving first tells the controls that click on release that this one is no click.
    _event.isEligibleForClick = false;
    Hover(nullptr);
    LeaveCollider();
    ReleasePress();
    Finish();
}

void Pointer::Refuse() {
    _isStray = true;
    Cancel();
}

Ref<Node> Pointer::ControlOf(const Ref<Node>& graphic) {
    const Ref<Node> pressed = NearestWith<IPointerDownHandler>(graphic);
    const Ref<Node> clicked = NearestWith<IPointerClickHandler>(graphic);
    // The deeper node wins. A click-only button inside a panel that takes presses is chosen, and
    // the panel gets no press.
    return !pressed || (clicked && clicked->IsUnder(*pressed)) ? clicked : pressed;
}

void Pointer::Hover(const Ref<Node>& node) {
    _event.hovered = node;
    List<Weak<Node>> under;
    for (Ref<Node> above = node; above; above = above->Parent()) {
        under.Add(above);
    }
    // Comparing the old and new chains tells only the nodes that differ. Going from C to D under
    // the same parent B, C is left and D entered, while B hears nothing.
    const List<Weak<Node>> before = std::exchange(_entered, under);
    for (const Weak<Node>& left : before) {
        if (!under.Contains(left)) {
            Send(left, &IPointerExitHandler::OnPointerExit);
        }
    }
    for (const Weak<Node>& reached : under) {
        if (!before.Contains(reached)) {
            Send(reached, &IPointerEnterHandler::OnPointerEnter);
        }
    }
}

void Pointer::Press() {
    const Ref<Node> graphic = _event.hovered;
    _target = TargetOf(graphic);
    _isPressAllowed = IsAllowed(_target, InputModule::Step::Press);
    // Set even when the press is refused, so that the lift still reaches Click and the module
    // hears of it, with a null target.
    _event.isEligibleForClick = true;
    if (_isPressAllowed) {
        _event.pressed = _event.clickTarget = ControlOf(graphic);
        Send(_event.pressed, &IPointerDownHandler::OnPointerDown);
    }
    // Not before the press, since a button that is held switches the list around it off.
    _event.dragged = NearestWith<IDragHandler>(graphic);
    Send(_event.dragged, &IDragHandler::OnPotentialDrag);

    _collider = PressableCollider();
    SendTo(_collider, &IColliderPressHandler::OnColliderDown);
}

void Pointer::Drag() {
    if (!_event.dragged) {
        return;
    }
    if (!_event.isDragging) {
        if (!_hasTravelled) {
            return;
        }
        _event.isDragging = true;
        Send(_event.dragged, &IDragHandler::OnBeginDrag);
        // If one node takes both press and drag, the press stays held and a release over it can
        // still click.
        if (_event.pressed != _event.dragged) {
            _event.isEligibleForClick = false;
            ReleasePress();
        }
    }
    Send(_event.dragged, &IDragHandler::OnDrag);
}

void Pointer::Lift() {
    // Set before the release, so OnPointerUp sees true here, but false after a cancel or when a
    // drag took over.
    _event.isLifted = true;
    if (_event.isEligibleForClick && TargetOf(_event.hovered) == _target) {
        Click();
    } else {
        ReleasePress();
    }
    // Dropping comes before Finish, so the receiver hears of it before the dragged node gets
    // OnEndDrag.
    if (const Ref<Node> receiver = _event.isDragging ? NearestWith<IDropHandler>(_event.hovered) : nullptr;
        IsAllowed(receiver, InputModule::Step::Drop)) {
        Send(receiver, &IDropHandler::OnDrop);
    }
    if (_collider && !_hasTravelled && PressableCollider() == _collider) {
        SendTo(_collider, &IColliderPressHandler::OnColliderClick);
    }
    Finish();
}

void Pointer::Click() {
    // The release goes first, so a control gets OnPointerUp before OnPointerClick.
    const Action<> deliver = Unowned([this] {
        ReleasePress();
        Send(_event.clickTarget, &IPointerClickHandler::OnPointerClick);
    });
    if (const Ref<InputModule> module = EventSystem::CurrentModule()) {
        Guarded("input module", [&] { module->HandleClick(_isPressAllowed ? _target : nullptr, deliver); });
    } else {
        deliver();
    }
}

void Pointer::ReleasePress() {
    Send(_event.pressed, &IPointerUpHandler::OnPointerUp);
    // Clearing it makes a later release send nothing, as when a drag has already given up the
    // press.
    _event.pressed = nullptr;
}

void Pointer::Finish() {
    // Set first, so that a handler below that calls Cancel gets an immediate return.
    _isFinished = true;
    _event.isLifted = true;
    if (_event.isDragging) {
        Send(_event.dragged, &IDragHandler::OnEndDrag);
    }
    Hover(nullptr);
    // Goes to the collider that was pressed, even if the finger has left it since.
    SendTo(_collider, &IColliderPressHandler::OnColliderUp);
    LeaveCollider();
}

void Pointer::LeaveCollider() {
    // The exit is sent at most once per pointer, whichever of the callers comes first.
    if (!std::exchange(_hasLeftCollider, true)) {
        SendTo(_collider, &IColliderExitHandler::OnColliderExit);
    }
}

Ref<Node> Pointer::PressableCollider() const {
    return _isOverUI ? nullptr : EventSystem::RaycastWorld(_event.position);
}

template <class Handler>
void Pointer::Send(const Ref<Node>& node, void (Handler::*method)(PointerEvent&)) {
    // Reset once per send, not per handler, so handlers on the same node can see that an earlier
    // one used the event.
    _event.isUsed = false;
    SendTo(node, method, _event);
}

} // namespace engine
