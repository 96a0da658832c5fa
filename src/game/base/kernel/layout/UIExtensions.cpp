/*
 * Scrolls a vertical scroll view to an item, at once or by a tween, and holds small helpers for
 * opacity and sprites. Centring and scrolling to the top share one calculation: the gap between a
 * line of the viewport and the same line of the item becomes a part of the scrollable length, and
 * is taken off the current position.
 */
#include "game/base/kernel/layout/UIExtensions.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Image.h"

namespace game {

namespace {

/// The position at which the item's line at some part of its height meets the same line of the viewport.
float AligningPosition(const ScrollRect& scrollRect, const RectTransform& target, float partOfHeight) {
    const Rect view = scrollRect.Viewport().GetRect();
    const Rect item = target.BoundsIn(scrollRect.Viewport().GetNode());
    // With a viewport from 0 to 400 and an item from -100 to 0, the centres are 200 and -50, so
    // the distance is 250. If 1000 units can be scrolled, that is 0.25, and a position of 0.75
    // becomes 0.5.
    const float distance = (view.y + view.height * partOfHeight) - (item.y + item.height * partOfHeight);
    // An item near either end cannot be centred, so the position stops at 0 or 1.
    return Clamp01(scrollRect.VerticalNormalizedPosition() - NormalizeScrollDistance(scrollRect, AxisY, distance));
}

Sequence ScrollSmoothly(ScrollRect& scrollRect, float position, float duration) {
    // Both functions hold the scroll view by reference, so it must outlive their last call.
    const auto get = [&scrollRect] { return scrollRect.VerticalNormalizedPosition(); };
    const auto set = [&scrollRect](float value) { scrollRect.SetVerticalNormalizedPosition(value); };
    // This ease runs a little past the target before it settles. The target is worked out once,
    // before the tween, and does not follow later changes of the content.
    return NewSequence().Append(Tweens::To(scrollRect, get, set, position, duration).SetEase(Ease::OutBack));
}

} // namespace

inline namespace UIExtensions {

void ScrollToCenter(ScrollRect& scrollRect, const RectTransform& target) {
    scrollRect.SetVerticalNormalizedPosition(GetScrollToCenterPos(scrollRect, target));
}

Sequence SmoothScrollToCenter(ScrollRect& scrollRect, const RectTransform& target, float duration) {
    return ScrollSmoothly(scrollRect, GetScrollToCenterPos(scrollRect, target), duration);
}

Sequence ScrollToTop(ScrollRect& scrollRect, const RectTransform& target, float duration) {
    // 1 stands for the upper edge, since the line is taken at `y + height`.
    return ScrollSmoothly(scrollRect, AligningPosition(scrollRect, target, 1), duration);
}

float GetScrollToCenterPos(const ScrollRect& scrollRect, const RectTransform& target) {
    return AligningPosition(scrollRect, target, 0.5f);
}

float NormalizeScrollDistance(const ScrollRect& scrollRect, RectAxis axis, float distance) {
    const RectTransform& viewport = scrollRect.Viewport();
    const float length =
        TransformBoundsTo(scrollRect.Content(), viewport.GetNode()).Size()[axis] - viewport.Size()[axis];
    // Content no longer than the viewport, or no content at all, gives a length of 0 or less,
    // which must not be divided by.
    return length > 0 ? distance / length : 0;
}

Rect TransformBoundsTo(const Ref<RectTransform>& source, const Node& target) {
    return source ? source->BoundsIn(target) : Rect();
}

} // namespace UIExtensions

void FadeGroupExtensions::SetVisible(CanvasGroup& group, bool visible) {
    group.SetAlpha(visible ? 1 : 0);
}

void ExtensionsUtil::LoadSpriteFromResources(Image& image, const std::string& folderPath, const std::string& iconName) {
    image.SetSpriteByName(iconName);
}

void ExtensionsUtil::UnloadSpriteFromResources(Image& image) {
    image.SetSprite(nullptr);
}

} // namespace game
