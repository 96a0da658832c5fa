#pragma once

#include "engine/tween/Tween.h"
#include "engine/ui/controls/ScrollRect.h"
#include "game/Game.h"

namespace engine {
class CanvasGroup;
class Image;
} // namespace engine

namespace game {

/// Bringing an item of a vertical scroll view into sight.
inline namespace UIExtensions {

void ScrollToCenter(ScrollRect& scrollRect, const RectTransform& target);
Sequence SmoothScrollToCenter(ScrollRect& scrollRect, const RectTransform& target, float duration);
Sequence ScrollToTop(ScrollRect& scrollRect, const RectTransform& target, float duration);

/// The normalised position at which the item is in the middle.
float GetScrollToCenterPos(const ScrollRect& scrollRect, const RectTransform& target);
inline float GetNormalizedPos(const ScrollRect& scrollRect, const RectTransform& target) {
    return GetScrollToCenterPos(scrollRect, target);
}

/// A distance as a part of the length that can be scrolled; 0 when the content fits.
float NormalizeScrollDistance(const ScrollRect& scrollRect, RectAxis axis, float distance);

/// The box around a rectangle in another node's space; all zero for none.
Rect TransformBoundsTo(const Ref<RectTransform>& source, const Node& target);

} // namespace UIExtensions

inline namespace FadeGroupExtensions {

/// Changes only the opacity.
void SetVisible(CanvasGroup& group, bool visible = true);

} // namespace FadeGroupExtensions

inline namespace ExtensionsUtil {

/// Sprites go by their names alone, so the folder only tells the reader where the icon belongs.
void LoadSpriteFromResources(Image& image, const std::string& folderPath, const std::string& iconName);
void UnloadSpriteFromResources(Image& image);

} // namespace ExtensionsUtil

} // namespace game
