#pragma once

#include "engine/ui/RectTransform.h"

namespace engine {

class Camera;

/// Conversions between the screen (pixels from the bottom left), rectangles and the world. A rectangle knows from its
/// canvas how it is seen, so only points of the 3D world need a camera.
class UISpace {
public:
    /// Where the screen shows a world position that lies on the same canvas as `node`.
    static Vec2 WorldToScreen(const Node& node, Vec3 worldPoint);

    /// The point of a node's plane under a screen point. None when it is seen edge-on or is scaled to nothing.
    static std::optional<Vec2> ScreenToLocal(const Node& node, Vec2 screenPoint);

    /// The point of a node's plane that covers a point of the world as a camera sees it.
    static std::optional<Vec2> WorldToLocal(const Node& node, const Camera& camera, Vec3 worldPoint);

    /// The upright box around a rectangle on the screen.
    static Rect ScreenRect(const RectTransform& rect);
    static Rect ScreenRect(const Node& node, const Rect& localArea);
    static bool Contains(const RectTransform& rect, Vec2 screenPoint);
};

} // namespace engine
