#pragma once

#include "game/Game.h"

// Lists of world points, in the order of walking or driving.
namespace game::Paths {

List<Vec3> Through(const List<Ref<Node>>& points);
List<Vec3> Concat(std::initializer_list<List<Vec3>> pieces);
List<Vec3> Reversed(List<Vec3> path);

/// The length of a path, with the way from `start` to its first point.
float TotalDistance(Vec3 start, const List<Vec3>& path);

/// In degrees; 0 when either has no direction.
float AngleBetween(Vec3 a, Vec3 b);

inline Vec3 Flattened(Vec3 vector) {
    return {vector.x, 0, vector.z};
}

inline float SquaredLength(Vec3 vector) {
    return glm::dot(vector, vector);
}

inline bool IsZero(Vec3 vector) {
    return SquaredLength(vector) < 1e-10f;
}

} // namespace game::Paths
