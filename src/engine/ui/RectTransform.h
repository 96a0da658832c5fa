#pragma once

#include "engine/scene/Component.h"

#include <array>

namespace engine {

/// A direction in a rectangle. It indexes a vector: `size[axis]`.
enum RectAxis : int { AxisX, AxisY };

/// Distances from the four edges. Content writes "all", "horizontal vertical" or "left top right bottom".
struct Insets {
    float left = 0;
    float top = 0;
    float right = 0;
    float bottom = 0;

    Vec2 Min() const { return {left, bottom}; }
    Vec2 Max() const { return {right, top}; }
    Vec2 Total() const { return Min() + Max(); }
    Rect Around(const Rect& rect) const { return Rect::Between(rect.Min() - Min(), rect.Max() + Max()); }
};
Json WriteJson(const Insets& insets);
void ReadJson(const Json& json, Insets& insets);

/// A point of a rectangle in fractions, y up. Content writes "center", "top", "bottom-left" and so on, or two numbers.
struct Alignment {
    Vec2 point{0.5f};
};
Json WriteJson(const Alignment& alignment);
void ReadJson(const Json& json, Alignment& alignment);

/// A rectangle that is anchored in the nearest rectangle above it; y runs up. The node stands at its pivot.
/// Moving the node, as a tween does, moves the rectangle. See docs/content/layout.md for what content may say.
class RectTransform : public Component {
public:
    static void Describe(Type<RectTransform>& type);

    /// The rectangle in the node's own space.
    Rect GetRect() const;
    Vec2 Size() const;
    float Width() const { return Size().x; }
    float Height() const { return Size().y; }

    /// The upright box around it in another node's space.
    Rect BoundsIn(const Node& space) const;
    Ref<RectTransform> ParentRect() const;

    /// Anchors are fractions of the parent's rectangle, and the pivot is a fraction of this one.
    Vec2 AnchorMin() const { return _anchorMin; }
    Vec2 AnchorMax() const { return _anchorMax; }
    Vec2 Pivot() const { return _pivot; }
    void SetAnchorMin(Vec2 anchor);
    void SetAnchorMax(Vec2 anchor);
    void SetAnchors(Vec2 min, Vec2 max);
    void SetPivot(Vec2 pivot);

    /// From the anchors to the pivot.
    Vec2 AnchoredPosition() const;
    void SetAnchoredPosition(Vec2 position);

    /// How much larger it is than the space between its anchors: its size, where it does not stretch.
    Vec2 SizeDelta() const { return _sizeDelta; }
    void SetSizeDelta(Vec2 sizeDelta);

    /// Gives it this length, whatever its anchors are.
    void SetSize(RectAxis axis, float length);

    /// From each anchor to its corner.
    Vec2 OffsetMin() const { return AnchoredPosition() - _sizeDelta * _pivot; }
    Vec2 OffsetMax() const { return OffsetMin() + _sizeDelta; }
    void SetOffsetMin(Vec2 offset);
    void SetOffsetMax(Vec2 offset);

    /// Makes it cover its parent.
    void Stretch();

    Event<> sizeChanged;

    // For layout.

    /// The size that content or code gave it, which a layout group respects; 0 on an axis where none was given.
    Vec2 GivenSize() const { return _givenSize; }

    /// Sizes it without that counting as a given size.
    void Fit(RectAxis axis, float length);

    /// The same, and puts its left or top edge at a distance from that of its parent.
    void Arrange(RectAxis axis, float inset, float length);

protected:
    void OnEnable() override;
    void OnParentChanged() override;

private:
    friend class LayoutElement;

    static constexpr float DefaultLength = 100;

    bool IsStretched(RectAxis axis) const { return _anchorMin[axis] != _anchorMax[axis]; }
    Rect ParentArea() const;
    Vec2 NodePosition() const { return GetNode().LocalPosition(); }
    void SetPlacedAt(Vec2 position) { _placedAt = position; }
    void SetOffsets(Vec2 min, Vec2 max);
    void Place();
    static void PlaceRectsBelow(const Node& node);

    // The short forms of content, which may come in any order.
    void AuthorAnchor(const std::string& name);
    void AuthorPivot(Alignment pivot);
    void AuthorSize(Vec2 size);
    void AuthorLength(RectAxis axis, float length);
    void AuthorOffset(Vec2 offset);
    void AuthorMargin(Insets margin);
    void ApplyAuthoredPlacement();

    Vec2 _anchorMin{0.5f};
    Vec2 _anchorMax{0.5f};
    Vec2 _pivot{0.5f};
    Vec2 _anchoredPosition{0};
    Vec2 _sizeDelta{DefaultLength};
    Vec2 _givenSize{0};
    Vec2 _authoredOffset{0};
    Insets _authoredMargin;
    bool _hasAuthoredPivot = false;

    Vec2 _size{0};
    Vec2 _placedAt{0}; ///< Where the node was put. If it is elsewhere now, somebody has moved it.
    Weak<Node> _placedUnder;
    bool _isLive = false; ///< Has been enabled. Until then it leaves its node alone.
};

/// A component that needs a rectangle beside it.
class RectComponent : public Component {
public:
    static void Describe(Type<RectComponent>& type);

    RectTransform& GetRectTransform() const;

protected:
    /// Has the layout around this node redone before the frame is drawn.
    void MarkLayoutDirty() const;

private:
    mutable Weak<RectTransform> _rectTransform;
};

} // namespace engine
