#pragma once

#include "engine/ui/RectTransform.h"
#include "engine/ui/events/PointerEvent.h"

namespace engine {

enum class ScrollMovement { Elastic, Clamped, Unrestricted };
ENUM_NAMES(ScrollMovement, Elastic, Clamped, Unrestricted);

/// A scroll view: drags and the wheel move its `content` behind its `viewport`, which a mask should clip.
/// A drag across its direction goes to the scroll view around it, and so does the wheel, which moves a row only where
/// nothing around it scrolls up and down. A button hands a drag over by calling the handlers.
class ScrollRect : public RectComponent, public IDragHandler, public IScrollHandler {
public:
    static void Describe(Type<ScrollRect>& type);

    Ref<RectTransform> Content() const { return _content; }

    /// Its own rectangle when it was given no other.
    RectTransform& Viewport() const { return _viewport ? *_viewport : GetRectTransform(); }

    bool IsHorizontal() const { return _isHorizontal; }
    bool IsVertical() const { return _isVertical; }
    void SetIsHorizontal(bool scrolls) { _isHorizontal = scrolls; }
    void SetIsVertical(bool scrolls) { _isVertical = scrolls; }
    ScrollMovement Movement() const { return _movement; }

    /// 0 shows the left or bottom end of the content, and 1 the right or top end.
    Vec2 NormalizedPosition() const;
    float HorizontalNormalizedPosition() const { return NormalizedPosition().x; }
    float VerticalNormalizedPosition() const { return NormalizedPosition().y; }
    void SetNormalizedPosition(Vec2 position);
    void SetHorizontalNormalizedPosition(float position) { ScrollTo(AxisX, position); }
    void SetVerticalNormalizedPosition(float position) { ScrollTo(AxisY, position); }

    /// Whether there is more along an axis than the view shows.
    bool HidesContent(RectAxis axis) const;

    void StopMovement() { _velocity = Vec2(0); }
    bool IsDragging() const { return _draggingFinger.has_value(); }

    /// Moves the content without disturbing a drag or a glide that is under way.
    void ShiftContent(Vec2 distance);

    void OnPotentialDrag(PointerEvent& event) override;
    void OnBeginDrag(PointerEvent& event) override;
    void OnDrag(PointerEvent& event) override;
    void OnEndDrag(PointerEvent& event) override;
    void OnScroll(float notches) override;

    Event<Vec2> onValueChanged; ///< With the normalised position.
    Event<> onDragBegan;
    Event<> onDragEnded;

protected:
    void OnDisable() override;

private:
    void OnLateUpdate() override;

    bool Scrolls(RectAxis axis) const { return axis == AxisX ? _isHorizontal : _isVertical; }
    Rect ContentBounds() const;
    Vec2 Overshoot(Vec2 afterMoving = Vec2(0)) const;
    Ref<ScrollRect> OuterViewFor(const PointerEvent& event) const;
    Ref<ScrollRect> OuterViewAlong(RectAxis axis) const;
    void ScrollTo(RectAxis axis, float position);
    void MoveContent(Vec2 distance);
    void Glide(float seconds);

    Ref<RectTransform> _content;
    Ref<RectTransform> _viewport;
    bool _isHorizontal = false;
    bool _isVertical = true;
    bool _hasInertia = true;
    ScrollMovement _movement = ScrollMovement::Elastic;
    float _decelerationRate = 0.135f; ///< The part of its speed that a glide keeps after a second.

    Vec2 _velocity{0};
    Vec2 _lastPosition{0};
    Vec2 _dragStartPoint{0};
    Vec2 _dragStartPosition{0};
    std::optional<int> _draggingFinger;
    Weak<ScrollRect> _handedTo;
};

} // namespace engine
