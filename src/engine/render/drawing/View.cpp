/*
 * Tells what a view can see and how large it appears, and adds an item's triangles to a batch with
 * its look baked into the vertices.
 */
#include "engine/render/drawing/View.h"

namespace engine::drawing {

bool View::Sees(const Extent& extent) const {
    Vec4 center = toClip * Vec4(extent.Center(), 1);
    Vec3 half = extent.Size() * 0.5f;
    for (int axis = 0; axis < 3; ++axis) {
        for (float side : {-1.0f, 1.0f}) {
            auto inwards = [&](const Vec4& clip) { return clip.w + side * clip[axis]; };
            // Each side of the view is a plane, positive inwards. Adding the absolute parts tests
            // the box's innermost corner, so a box is refused only when it lies wholly outside one
            // plane.
            Vec3 plane(inwards(toClip[0]), inwards(toClip[1]), inwards(toClip[2]));
            if (inwards(center) + glm::dot(glm::abs(plane), half) < 0) {
                return false;
            }
        }
    }
    return true;
}

float View::PixelSizeOf(const Extent& extent) const {
    // The lower bound avoids dividing by zero or less at or behind a perspective camera.
    float depth = std::max((toClip * Vec4(extent.Center(), 1)).w, 1e-3f);
    float clipPerUnit = glm::length(Vec3(toClip[0].y, toClip[1].y, toClip[2].y)) / depth;
    Vec3 size = extent.Size();
    // Clip space is 2 high, so at 0.1 clip units per unit, a size of 2 on 1080 pixels gives 108.
    return std::max({size.x, size.y, size.z}) * clipPerUnit * pixelSize.y / 2;
}

void Item::AppendTo(Geometry& batch, const Geometry& triangles) const {
    size_t first = batch.vertices.size();
    batch.Append(triangles, matrix, tint);
    if (glow == 0 && grey == 0) {
        return;
    }
    constexpr Vec3 Luminance{0.3f, 0.59f, 0.11f};
    // Only the vertices just added are changed, since earlier ones belong to other items.
    for (Vertex& vertex : std::span(batch.vertices).subspan(first)) {
        Vec4 color = vertex.Rgba();
        Vec4 greyed(Vec3(glm::dot(Vec3(color), Luminance)), color.a);
        vertex = Vertex(vertex.position, vertex.Normal(), glm::mix(color, greyed, grey), std::max(glow, vertex.Glow()));
    }
}

} // namespace engine::drawing
