/*
 * Stateless helpers around `RectTransform`: results come back by value or through the `info`
 * reference, and the setters change the element that is passed in. The side sizes split a
 * rectangle at its pivot, with the pivot's y counted upwards from the bottom. The presets for an
 * edge or the centre all go through `SetAnchors`, in fractions where 0 is left or bottom and 1 is
 * right or top.
 */
#pragma once

#include "engine/ui/RectTransform.h"
#include "game/Game.h"

namespace game {

/// Tells where a rectangle lies in a viewport, and re-anchors one without moving it.
struct UIRectUtils {
    enum class CheckMode { FullyInside, PivotInside, PartiallyInside };

    struct InsideViewportHorizontalInfo {
        bool isOutsideFromLeft = false;
        bool isOutsideFromRight = false;
        float pivotDistanceFromLeftBorder = 0;
        float pivotDistanceFromRightBorder = 0;
    };
    struct InsideViewportVerticalInfo {
        bool isOutsideFromTop = false;
        bool isOutsideFromBottom = false;
        float pivotDistanceFromTopBorder = 0;
        float pivotDistanceFromBottomBorder = 0;
    };

    static bool IsInsideViewportHorizontally(const RectTransform& element, const RectTransform& viewport,
                                             InsideViewportHorizontalInfo& info, CheckMode mode);
    static bool IsInsideViewportVertically(const RectTransform& element, const RectTransform& viewport,
                                           InsideViewportVerticalInfo& info, CheckMode mode);

    /// The element's pivot in the viewport's space.
    static Vec2 GetLocalPositionInViewport(const RectTransform& element, const RectTransform& viewport);
    /// The same, measured from a point of the viewport that is given in fractions.
    static Vec2 GetElementPosInViewport(const RectTransform& element, const RectTransform& viewport,
                                        float referencePivotX, float referencePivotY);

    // The left and right sides add up to the width: 200 wide with a pivot x of 0.25 gives 50 to
    // the left and 150 to the right.
    static float SizeLeftPivotSide(const RectTransform& element) { return element.Width() * element.Pivot().x; }
    static float SizeRightPivotSide(const RectTransform& element) { return element.Width() * (1 - element.Pivot().x); }
    // A larger pivot y leaves less above it: 100 high with a pivot y of 0.2 gives 80 to the top
    // and 20 to the bottom.
    static float SizeTopPivotSide(const RectTransform& element) { return element.Height() * (1 - element.Pivot().y); }
    static float SizeBottomPivotSide(const RectTransform& element) { return element.Height() * element.Pivot().y; }

    static void SetAnchors(RectTransform& element, float minX, float minY, float maxX, float maxY);
    // Like the other presets below, this passes equal minimum and maximum fractions, so the
    // anchors meet in one point instead of spanning a part of the parent.
    static void SetAnchorsToLeftCenter(RectTransform& element) { SetAnchors(element, 0, 0.5f, 0, 0.5f); }
    static void SetAnchorsToRightCenter(RectTransform& element) { SetAnchors(element, 1, 0.5f, 1, 0.5f); }
    static void SetAnchorsToCenter(RectTransform& element) { SetAnchors(element, 0.5f, 0.5f, 0.5f, 0.5f); }
    static void SetAnchorsToTopCenter(RectTransform& element) { SetAnchors(element, 0.5f, 1, 0.5f, 1); }
    static void SetAnchorsToBottomCenter(RectTransform& element) { SetAnchors(element, 0.5f, 0, 0.5f, 0); }
    static void SetAnchorsToStretchReseted(RectTransform& element);

    static void SetPivot(RectTransform& element, float newPivotX, float newPivotY);
    static void SetPivotToPoint(RectTransform& element, const RectTransform& point);
};

} // namespace game
