/*
 * Builds paths from nodes or other paths, and measures their lengths and the angles between
 * directions.
 */
#include "game/park/visitors/walking/Paths.h"

#include <cmath>

namespace game::Paths {

List<Vec3> Through(const List<Ref<Node>>& points) {
    return points.Select([](const Ref<Node>& point) { return point->Position(); });
}

List<Vec3> Concat(std::initializer_list<List<Vec3>> pieces) {
    List<Vec3> path;
    for (const List<Vec3>& piece : pieces) {
        path.AddRange(piece);
    }
    return path;
}

List<Vec3> Reversed(List<Vec3> path) {
    path.Reverse();
    return path;
}

float TotalDistance(Vec3 start, const List<Vec3>& path) {
    float distance = 0;
    // From 0, points at 3 and then 1 on one axis give 3 + 2 = 5.
    for (Vec3 point : path) {
        distance += glm::distance(start, point);
        start = point;
    }
    return distance;
}

float AngleBetween(Vec3 a, Vec3 b) {
    if (IsZero(a) || IsZero(b)) {
        return 0;
    }
    // Rounding can take the dot product of parallel vectors just past 1, where acos gives NaN.
    return std::acos(Clamp(glm::dot(Normalized(a), Normalized(b)), -1, 1)) / RadiansPerDegree;
}

} // namespace game::Paths
