/*
 * Builds shapes as functions that return a signed distance, each holding its own copy of its
 * measurements or points. Rectangles and ellipses use formulas, while polygons and lines take the
 * nearest of their segments. Star and Arc only generate points and hand them to Polygon and Line,
 * and Rim wraps any other shape.
 */
#include "engine/render/sprites/FlatShapes.h"

#include <glm/trigonometric.hpp>

#include <algorithm>

namespace engine {
namespace {

constexpr int ArcSegments = 32;

float DistanceToSegment(Vec2 point, Vec2 from, Vec2 to) {
    const Vec2 along = to - from;
    const float lengthSquared = glm::dot(along, along);
    // Two equal points have no direction, so the fraction falls back to 0 and the distance is that
    // to the point.
    const float fraction = lengthSquared > 0 ? glm::dot(point - from, along) / lengthSquared : 0;
    return glm::distance(point, from + along * std::clamp(fraction, 0.0f, 1.0f));
}

// With y down, 0 degrees gives (0, -1), which is up, and 90 gives (1, 0), to the right.
Vec2 ClockDirection(float degrees) {
    return {std::sin(glm::radians(degrees)), -std::cos(glm::radians(degrees))};
}

} // namespace

FlatShape FlatShapes::RoundedRect(Vec2 size, Vec4 radii) {
    return [half = size / 2.0f, radii](Vec2 point) {
        const int corner = point.y < 0 ? (point.x < 0 ? 0 : 1) : (point.x < 0 ? 3 : 2);
        const float radius = std::min({radii[corner], half.x, half.y});
        // Measured from the centre of the corner's circle. For a 10 by 10 square with radius 2,
        // the point (5, 5) gives (2, 2), whose length 2.83 less 2 leaves it 0.83 outside.
        const Vec2 beyond = glm::abs(point) - half + radius;
        return glm::length(glm::max(beyond, 0.0f)) + std::min(std::max(beyond.x, beyond.y), 0.0f) - radius;
    };
}

FlatShape FlatShapes::Ellipse(Vec2 size) {
    return [half = size / 2.0f](Vec2 point) {
        const float level = glm::length(point / half);
        const float slope = glm::length(point / (half * half));
        // Dividing by the slope turns the level into an approximate distance, which is exact for a
        // circle. At the centre the slope is 0, so the shorter half axis is used.
        return slope > 0 ? level * (level - 1) / slope : -std::min(half.x, half.y);
    };
}

FlatShape FlatShapes::Polygon(std::vector<Vec2> points, float radius) {
    return [points = std::move(points), radius](Vec2 point) {
        float distance = INFINITY;
        bool isInside = false;
        for (size_t i = 0; i < points.size(); ++i) {
            const Vec2 from = points[i];
            const Vec2 to = points[(i + 1) % points.size()];
            distance = std::min(distance, DistanceToSegment(point, from, to));
            // Counts the edges crossed to the right of the point; an odd number means inside.
            // Horizontal edges fail this test, so the division below never meets a zero.
            if ((from.y > point.y) != (to.y > point.y)) {
                isInside ^= point.x < from.x + (to.x - from.x) * (point.y - from.y) / (to.y - from.y);
            }
        }
        return (isInside ? -distance : distance) - radius;
    };
}

FlatShape FlatShapes::Line(std::vector<Vec2> points, float width) {
    return [points = std::move(points), width](Vec2 point) {
        float distance = INFINITY;
        for (size_t i = 1; i < points.size(); ++i) {
            distance = std::min(distance, DistanceToSegment(point, points[i - 1], points[i]));
        }
        return distance - width / 2;
    };
}

FlatShape FlatShapes::Star(Vec2 size, int tips, float inner, float radius) {
    std::vector<Vec2> points;
    for (int i = 0; i < 2 * tips; ++i) {
        const float reach = i % 2 == 0 ? 1 : inner;
        // Points are pulled in by the radius because Polygon grows them again: at size 20 and
        // radius 2 the top tip lies at 8 and reaches 10.
        points.push_back(ClockDirection(180.0f * float(i) / float(tips)) * (size / 2.0f - radius) * reach);
    }
    return Polygon(std::move(points), radius);
}

FlatShape FlatShapes::Arc(Vec2 size, float fromDegrees, float toDegrees, float width) {
    std::vector<Vec2> points;
    for (int i = 0; i <= ArcSegments; ++i) {
        // The path follows the ellipse itself, so half of the line's width lies beyond the given
        // size.
        points.push_back(ClockDirection(glm::mix(fromDegrees, toDegrees, float(i) / ArcSegments)) * size / 2.0f);
    }
    return Line(std::move(points), width);
}

FlatShape FlatShapes::Rim(FlatShape shape, float width) {
    // For a width of 4, a distance of -2 becomes -2, the middle of the band, while 0 and -4 both
    // become 0, its two edges.
    return [shape = std::move(shape), half = width / 2](Vec2 point) { return std::abs(shape(point) + half) - half; };
}

} // namespace engine
