/*
 * Places UI elements relative to a viewport and changes anchors or pivots while holding an
 * element's position. The visibility checks share Locate, which works in the viewport's local
 * space, one axis at a time. SetPivotToPoint uses the same conversion to turn another element's
 * position into a pivot.
 */
#include "game/ui/utils/UIRectUtils.h"

#include "engine/ui/Canvas.h"
#include "engine/ui/UISpace.h"

namespace game {
namespace {

/// Where an element lies between a viewport's two borders on one axis.
struct Span {
    bool isBelowMin;
    bool isAboveMax;
    float distanceFromMin;
    float distanceFromMax;
};

Span Locate(const RectTransform& element, const RectTransform& viewport, RectAxis axis, UIRectUtils::CheckMode mode) {
    const float pivot = UIRectUtils::GetLocalPositionInViewport(element, viewport)[axis];
    float low = pivot + element.GetRect().Min()[axis];
    float high = pivot + element.GetRect().Max()[axis];
    if (mode == UIRectUtils::CheckMode::PivotInside) {
        low = high = pivot;
    } else if (mode == UIRectUtils::CheckMode::PartiallyInside) {
        // With the edges swapped, an element counts as outside only when it is wholly past a
        // border. In a viewport from 0 to 100, one from -20 to 30 passes, since 30 isn't below 0
        // and -20 isn't above 100.
        std::swap(low, high);
    }
    const float min = viewport.GetRect().Min()[axis];
    const float max = viewport.GetRect().Max()[axis];
    // Distances run from the pivot in all modes, and turn negative once it is past that border.
    return {
        .isBelowMin = low<min, .isAboveMax = high> max, .distanceFromMin = pivot - min, .distanceFromMax = max - pivot};
}

} // namespace

bool UIRectUtils::IsInsideViewportHorizontally(const RectTransform& element, const RectTransform& viewport,
                                               InsideViewportHorizontalInfo& info, CheckMode mode) {
    const Span span = Locate(element, viewport, AxisX, mode);
    info = {span.isBelowMin, span.isAboveMax, span.distanceFromMin, span.distanceFromMax};
    return !span.isBelowMin && !span.isAboveMax;
}

bool UIRectUtils::IsInsideViewportVertically(const RectTransform& element, const RectTransform& viewport,
                                             InsideViewportVerticalInfo& info, CheckMode mode) {
    const Span span = Locate(element, viewport, AxisY, mode);
    // The vertical info takes the upper border first, the reverse of the horizontal order.
    info = {span.isAboveMax, span.isBelowMin, span.distanceFromMax, span.distanceFromMin};
    return !span.isBelowMin && !span.isAboveMax;
}

Vec2 UIRectUtils::GetLocalPositionInViewport(const RectTransform& element, const RectTransform& viewport) {
    const Node& space = viewport.GetNode();
    if (!Canvas::RootOf(space)) {
        return Vec2(0);
    }
    // Falls back to zero when the conversion fails, which reads the same as a spot on the
    // viewport's origin.
    return UISpace::ScreenToLocal(space, UISpace::WorldToScreen(space, element.GetNode().Position())).value_or(Vec2(0));
}

Vec2 UIRectUtils::GetElementPosInViewport(const RectTransform& element, const RectTransform& viewport,
                                          float referencePivotX, float referencePivotY) {
    // Moves the origin from the viewport's pivot to the reference one. For a 200x100 viewport with
    // a centred pivot and reference (0, 0), the shift is (-100, -50), so its centre reads (100,
    // 50).
    const Vec2 shift = (Vec2(referencePivotX, referencePivotY) - viewport.Pivot()) * viewport.Size();
    return GetLocalPositionInViewport(element, viewport) - shift;
}

void UIRectUtils::SetAnchors(RectTransform& element, float minX, float minY, float maxX, float maxY) {
    // Size and position are read first, because new anchors can change both. The local z ends at
    // 0.
    const Vec2 size = element.Size();
    const Vec2 position = element.GetNode().LocalPosition();
    element.SetAnchors({minX, minY}, {maxX, maxY});
    element.SetSizeDelta(size);
    element.GetNode().SetLocalPosition({position, 0});
}

void UIRectUtils::SetAnchorsToStretchReseted(RectTransform& element) {
    element.Stretch();
    element.GetNode().SetLocalPosition(Vec3(0));
}

void UIRectUtils::SetPivot(RectTransform& element, float newPivotX, float newPivotY) {
    const Vec2 pivot(newPivotX, newPivotY);
    // Moves the position along with the pivot so that the rectangle stays put: at a width of 100,
    // going from 0 to 0.5 adds 50. It needs the old pivot, so it precedes SetPivot.
    const Vec2 position = Vec2(element.GetNode().LocalPosition()) + (pivot - element.Pivot()) * element.Size();
    element.SetPivot(pivot);
    element.GetNode().SetLocalPosition({position, 0});
}

void UIRectUtils::SetPivotToPoint(RectTransform& element, const RectTransform& point) {
    // The offset from the lower left corner over the size gives the pivot: 30 of 100 is 0.3. A
    // point outside the element gives a value below 0 or above 1.
    const Vec2 pivot = GetElementPosInViewport(point, element, 0, 0) / element.Size();
    SetPivot(element, pivot.x, pivot.y);
}

} // namespace game
