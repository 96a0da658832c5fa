/*
 * Splits both vectors into direction and length, rotates the start direction by a share of the
 * angle between them, then applies the interpolated length.
 */
#include "engine/core/Slerp.h"

#include <glm/geometric.hpp>
#include <glm/gtc/quaternion.hpp>

#include <cmath>

namespace engine {

namespace {

constexpr float ShortestAxis = 1e-4f;

Vec3 AxisBetween(Vec3 from, Vec3 to) {
    const Vec3 upright = glm::cross(from, glm::cross(Vec3(0, 1, 0), from));
    for (const Vec3 axis : {glm::cross(from, to), upright}) {
        // Equal or opposite directions have a zero cross product, so the upright axis takes over;
        // it vanishes too when they are vertical.
        if (glm::length(axis) > ShortestAxis) {
            return glm::normalize(axis);
        }
    }
    return {1, 0, 0};
}

} // namespace

Vec3 Slerp(Vec3 from, Vec3 to, float amount) {
    const Vec3 start = Normalized(from);
    const Vec3 end = Normalized(to);
    if (start == Vec3(0) || end == Vec3(0)) {
        return Lerp(from, to, amount);
    }
    // Rounding can push the dot product just past 1, where acos gives NaN.
    const float degrees = std::acos(Clamp(glm::dot(start, end), -1, 1)) / RadiansPerDegree;
    const Vec3 direction = AngleAxis(degrees * Clamp01(amount), AxisBetween(start, end)) * start;
    return direction * Lerp(glm::length(from), glm::length(to), amount);
}

} // namespace engine
