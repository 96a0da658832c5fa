/*
 * Moves content behind a viewport by drag, wheel and glide, and holds it to its ends as the
 * movement mode says. A drag remembers where finger and content started and places the content
 * from the difference; the late update derives a velocity from that motion and glides on with it
 * once the finger is gone. A drag along an axis that this view does not scroll goes to an
 * enclosing view that does, which _handedTo remembers until the drag ends.
 */
#include "engine/ui/controls/ScrollRect.h"

#include "engine/core/Time.h"
#include "engine/input/Input.h"
#include "engine/ui/UISpace.h"
#include "engine/ui/events/Handlers.h"
#include "engine/ui/layout/Layout.h"

namespace engine {

namespace {

constexpr float UnitsPerWheelNotch = 140;
constexpr float RestingSpeed = 4;        ///< Units a second; a slower glide stops.
constexpr float RestingOvershoot = 0.1f; ///< Units; a smaller one is closed at once.
constexpr float SpringRate = 14;         ///< How fast an overshoot closes, per second.
constexpr float OvershootBrakeRate = 30; ///< How fast a glide dies beyond the end, per second.
constexpr float VelocityFollowRate = 24; ///< How fast the velocity takes after the finger's, per second.
constexpr float RubberStiffness = 0.55f;

/// How far content follows a finger that has pulled it beyond its end: ever less, and never a whole view.
float RubberBand(float pull, float viewLength) {
    const float stretch = std::abs(pull) * RubberStiffness;
    // In a view of 400 a pull of 200 gives a stretch of 110 and moves the content about 86. The
    // test for zero also avoids 0 / 0 in a view without length.
    return stretch > 0 ? std::copysign(stretch * viewLength / (stretch + viewLength), pull) : 0;
}

} // namespace

DESCRIBE(ScrollRect) {
    type.Field("content", &ScrollRect::_content, false);
    type.Field("viewport", &ScrollRect::_viewport, false);
    FIELD_AS(_isHorizontal, "horizontal");
    FIELD_AS(_isVertical, "vertical");
    FIELD_AS(_hasInertia, "inertia");
    FIELD_AS(_movement, "movement");
    FIELD_AS(_decelerationRate, "decelerationRate");
    FIELDS(onValueChanged);
}

Vec2 ScrollRect::NormalizedPosition() const {
    if (!_content) {
        return Vec2(0);
    }
    const Rect view = Viewport().GetRect();
    const Rect content = ContentBounds();
    const Vec2 hidden = content.Size() - view.Size();
    const Vec2 passed = view.Min() - content.Min();
    // With 600 units hidden and 150 passed this gives 0.25, counted from the left and the bottom.
    // An axis that hides nothing reports its start, left or top, instead of dividing by almost
    // nothing.
    return {hidden.x > RestingOvershoot ? passed.x / hidden.x : 0,
            hidden.y > RestingOvershoot ? passed.y / hidden.y : 1};
}

void ScrollRect::SetNormalizedPosition(Vec2 position) {
    ScrollTo(AxisX, position.x);
    ScrollTo(AxisY, position.y);
}

void ScrollRect::ShiftContent(Vec2 distance) {
    MoveContent(distance);
    // The drag is placed from its start position and the velocity comes from the last one. Moving
    // both along keeps the drag from snapping back and the shift from counting as speed.
    _dragStartPosition += distance;
    _lastPosition += distance;
}

void ScrollRect::OnPotentialDrag(PointerEvent& event) {
    StopMovement();
}

void ScrollRect::OnBeginDrag(PointerEvent& event) {
    if (!IsActiveAndEnabled() || !_content || IsDragging()) {
        return;
    }
    _handedTo = OuterViewFor(event);
    if (_handedTo) {
        _handedTo->OnBeginDrag(event);
        return;
    }
    // Where the finger was before this event, so that its first movement is not lost.
    const std::optional<Vec2> point = UISpace::ScreenToLocal(Viewport().GetNode(), event.position - event.delta);
    if (!point) {
        return;
    }
    _draggingFinger = event.fingerId;
    _dragStartPoint = *point;
    _dragStartPosition = _lastPosition = _content->AnchoredPosition();
    onDragBegan.Invoke();
}

void ScrollRect::OnDrag(PointerEvent& event) {
    if (_handedTo) {
        _handedTo->OnDrag(event);
        return;
    }
    const std::optional<Vec2> point = UISpace::ScreenToLocal(Viewport().GetNode(), event.position);
    if (_draggingFinger != event.fingerId || !point || !_content) {
        return;
    }
    // Measured from the start of the drag, not from the last event, so the resistance beyond an
    // end does not build up from one event to the next.
    const Vec2 wanted = _dragStartPosition + (*point - _dragStartPoint) - _content->AnchoredPosition();
    const Vec2 overshoot = Overshoot(wanted);
    // Stops at the end first; elastic movement then adds back a part of the rest. For a wanted 200
    // with 50 beyond the end of a view of 400, that is 150 plus about 26.
    Vec2 distance = wanted - overshoot;
    for (const RectAxis axis : {AxisX, AxisY}) {
        if (!Scrolls(axis)) {
            distance[axis] = 0;
        } else if (_movement == ScrollMovement::Elastic) {
            distance[axis] += RubberBand(overshoot[axis], Viewport().Size()[axis]);
        }
    }
    MoveContent(distance);
}

void ScrollRect::OnEndDrag(PointerEvent& event) {
    if (const Weak<ScrollRect> outer = std::exchange(_handedTo, nullptr)) {
        outer->OnEndDrag(event);
    } else if (_draggingFinger == event.fingerId) {
        _draggingFinger.reset();
        onDragEnded.Invoke();
    }
}

void ScrollRect::OnScroll(float notches) {
    if (!_content || IsDragging() || (!_isVertical && !_isHorizontal)) {
        return;
    }
    // A view that scrolls only sideways leaves the wheel to an enclosing vertical one, as long as
    // that has something to show.
    if (const Ref<ScrollRect> outer = OuterViewAlong(AxisY); outer && outer->HidesContent(AxisY)) {
        outer->OnScroll(notches);
        return;
    }
    if (!HidesContent(_isVertical ? AxisY : AxisX)) { // What lies around it may have more to show.
        SendTo(NearestWith<IScrollHandler>(GetNode().Parent()), &IScrollHandler::OnScroll, notches);
        return;
    }
    // A positive notch moves the content 140 units down or right, towards its start.
    const Vec2 wanted = (_isVertical ? Vec2(0, -notches) : Vec2(notches, 0)) * UnitsPerWheelNotch;
    StopMovement();
    // The wheel stops at the ends even when the movement is elastic.
    MoveContent(wanted - Overshoot(wanted));
}

void ScrollRect::OnDisable() {
    // The end of the drag will no longer be passed on from here, so the outer view is released
    // now.
    if (const Weak<ScrollRect> outer = std::exchange(_handedTo, nullptr)) {
        outer->_draggingFinger.reset();
    }
    _draggingFinger.reset();
    StopMovement();
}

void ScrollRect::OnLateUpdate() {
    const float seconds = Time::UnscaledDeltaTime();
    // The velocity below is divided by the seconds, so a frame without time is skipped.
    if (!_content || seconds <= 0) {
        return;
    }
    if (IsDragging() && !Input::Touches().Any([&](const Touch& touch) { return touch.fingerId == _draggingFinger; })) {
        _draggingFinger.reset(); // The button that handed the drag over is gone, and with it the drag's end.
        onDragEnded.Invoke();
    }
    if (!IsDragging()) {
        Glide(seconds);
    } else if (_hasInertia) {
        const Vec2 fingerVelocity = (_content->AnchoredPosition() - _lastPosition) / seconds;
        // At 60 frames a second the velocity goes about a third of the way to the finger's in each
        // frame. The exponential keeps this the same over time at other frame rates.
        _velocity = Lerp(_velocity, fingerVelocity, 1 - std::exp(-seconds * VelocityFollowRate));
    }
    if (const Vec2 position = _content->AnchoredPosition(); position != std::exchange(_lastPosition, position)) {
        onValueChanged.Invoke(NormalizedPosition());
    }
}

/// In the viewport's space. Content that is too short counts as filling the view, and lies in it as its pivot says.
Rect ScrollRect::ContentBounds() const {
    const Rect bounds = _content->BoundsIn(Viewport().GetNode());
    // Content of 300 in a view of 400 lacks 100. With its pivot at the top, all of that is added
    // below it.
    const Vec2 lack = glm::max(Viewport().Size() - bounds.Size(), Vec2(0));
    return Rect::Between(bounds.Min() - lack * _content->Pivot(), bounds.Max() + lack * (1.0f - _content->Pivot()));
}

/// How far the content would lie beyond its ends.
Vec2 ScrollRect::Overshoot(Vec2 afterMoving) const {
    if (_movement == ScrollMovement::Unrestricted) {
        return Vec2(0);
    }
    const Rect view = Viewport().GetRect();
    const Rect content = ContentBounds();
    // Positive for a gap at the left or bottom, negative for one at the right or top. Since the
    // bounds are at least as long as the view, an axis has a gap at one end at most.
    const Vec2 overshoot = glm::max(content.Min() + afterMoving - view.Min(), Vec2(0)) +
                           glm::min(content.Max() + afterMoving - view.Max(), Vec2(0));
    return overshoot * Vec2(_isHorizontal, _isVertical);
}

bool ScrollRect::HidesContent(RectAxis axis) const {
    return _content && ContentBounds().Size()[axis] > Viewport().Size()[axis] + RestingOvershoot;
}

Ref<ScrollRect> ScrollRect::OuterViewFor(const PointerEvent& event) const {
    // The axis with the longer way since the press decides; a tie counts as vertical.
    const Vec2 travel = glm::abs(event.position - event.pressPosition);
    return OuterViewAlong(travel.x > travel.y ? AxisX : AxisY);
}

/// Nothing when this one scrolls along the axis itself.
Ref<ScrollRect> ScrollRect::OuterViewAlong(RectAxis axis) const {
    if (Scrolls(axis)) {
        return nullptr;
    }
    return GetNode().GetComponentsInParent<ScrollRect>().FindOrDefault(
        [&](const Ref<ScrollRect>& view) { return view->IsActiveAndEnabled() && view->Scrolls(axis); });
}

void ScrollRect::ScrollTo(RectAxis axis, float position) {
    if (!_content || !std::isfinite(position)) {
        return;
    }
    // The distance depends on the content's size, so pending layout is settled first.
    Layout::Flush();
    const Rect view = Viewport().GetRect();
    const Rect content = ContentBounds();
    Vec2 distance(0);
    // The inverse of NormalizedPosition: with 600 hidden and 150 passed, going to 0.5 moves the
    // content by 150 - 300 = -150.
    distance[axis] = (view.Min() - content.Min() - (content.Size() - view.Size()) * position)[axis];
    _velocity[axis] = 0;
    MoveContent(distance);
}

void ScrollRect::MoveContent(Vec2 distance) {
    if (distance != Vec2(0)) {
        _content->SetAnchoredPosition(_content->AnchoredPosition() + distance);
    }
}

void ScrollRect::Glide(float seconds) {
    Vec2 distance = _velocity * seconds * Vec2(_isHorizontal, _isVertical);
    const Vec2 overshoot = Overshoot(distance);
    for (const RectAxis axis : {AxisX, AxisY}) {
        if (overshoot[axis] == 0) {
            // The deceleration rate is the share of speed left after one second: 0.1 slows 1000 to
            // 100 in that time at any frame rate.
            _velocity[axis] *= std::pow(_decelerationRate, seconds);
        } else if (_movement == ScrollMovement::Elastic && std::abs(overshoot[axis]) > RestingOvershoot) {
            _velocity[axis] *= std::exp(-OvershootBrakeRate * seconds);
            // At 60 frames a second this closes about a fifth of the overshoot in each frame,
            // while the brake above takes about two fifths of the speed.
            distance[axis] -= overshoot[axis] * (1 - std::exp(-SpringRate * seconds));
        } else {
            // Without elastic movement, or with next to no overshoot left, the content lands
            // exactly on its end and stops.
            _velocity[axis] = 0;
            distance[axis] -= overshoot[axis];
        }
        if (std::abs(_velocity[axis]) < RestingSpeed) {
            _velocity[axis] = 0;
        }
    }
    MoveContent(distance);
}

} // namespace engine
