/*
 * Converts between screen pixels, world points and a node's own plane. Each conversion first finds
 * the camera through the node's root canvas; with none, world positions are taken as screen pixels
 * as they are. ScreenToLocal casts a ray onto the plane, and WorldToLocal and Contains build on
 * it.
 */
#include "engine/ui/UISpace.h"

#include "engine/render/Camera.h"
#include "engine/ui/Canvas.h"

namespace engine {

namespace {

/// The camera that stands between a node and the screen; none for a node on a screen canvas.
Ref<Camera> CameraOf(const Node& node) {
    const Ref<Canvas> canvas = Canvas::RootOf(node);
    if (!canvas) {
        return Camera::Main();
    }
    return canvas->Mode() == CanvasMode::World ? canvas->WorldCamera() : nullptr;
}

Vec2 Project(const Ref<Camera>& camera, Vec3 worldPoint) {
    return camera ? camera->WorldToScreenPoint(worldPoint) : worldPoint;
}

} // namespace

Vec2 UISpace::WorldToScreen(const Node& node, Vec3 worldPoint) {
    return Project(CameraOf(node), worldPoint);
}

std::optional<Vec2> UISpace::ScreenToLocal(const Node& node, Vec2 screenPoint) {
    const Ref<Camera> camera = CameraOf(node);
    const Ray ray = camera ? camera->ScreenPointToRay(screenPoint) : Ray{{screenPoint, 0}};

    // Solved in the plane's own two axes, so that a node which is flat in z still has an answer.
    const Mat4& toWorld = node.LocalToWorld();
    const Vec3 right = toWorld[0];
    const Vec3 up = toWorld[1];
    const Vec3 fromOrigin = ray.origin - Vec3(toWorld[3]);
    const auto volume = [&](Vec3 a, Vec3 b) { return glm::dot(glm::cross(a, b), ray.direction); };
    // Cramer's rule for x * right + y * up = fromOrigin, with the ray's direction cancelled out.
    // With axes 2 long and an offset of (10, 4) seen straight on, it gives (5, 2). Edge-on or at
    // scale 0 the divisor is 0, and the result is not finite.
    const Vec2 local = Vec2(volume(fromOrigin, up), volume(right, fromOrigin)) / volume(right, up);
    return std::isfinite(local.x) && std::isfinite(local.y) ? std::optional(local) : std::nullopt;
}

std::optional<Vec2> UISpace::WorldToLocal(const Node& node, const Camera& camera, Vec3 worldPoint) {
    // The given camera takes the point to the screen; the node's own canvas decides the way back.
    return ScreenToLocal(node, camera.WorldToScreenPoint(worldPoint));
}

Rect UISpace::ScreenRect(const RectTransform& rect) {
    return ScreenRect(rect.GetNode(), rect.GetRect());
}

Rect UISpace::ScreenRect(const Node& node, const Rect& localArea) {
    const Ref<Camera> camera = CameraOf(node);
    // Inverted infinities let the first corner set both bounds.
    Vec2 min(INFINITY);
    Vec2 max(-INFINITY);
    for (const Vec2 corner : {Vec2(0, 0), Vec2(0, 1), Vec2(1, 1), Vec2(1, 0)}) {
        const Vec2 point = Project(camera, node.TransformPoint({localArea.Min() + localArea.Size() * corner, 0}));
        min = glm::min(min, point);
        max = glm::max(max, point);
    }
    return Rect::Between(min, max);
}

bool UISpace::Contains(const RectTransform& rect, Vec2 screenPoint) {
    const std::optional<Vec2> local = ScreenToLocal(rect.GetNode(), screenPoint);
    // A plane without an answer contains nothing.
    return local && rect.GetRect().Contains(*local);
}

} // namespace engine
