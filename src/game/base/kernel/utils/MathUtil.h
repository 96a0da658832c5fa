#pragma once

#include "game/Game.h"

namespace engine {
class Camera;
}

namespace game {

/// Geometry and arithmetic that several features share.
namespace MathUtil {

/// The remainder with the sign of `b`: `Mod(-1, 7)` is 6.
int Mod(int a, int b);

template <class T>
void Shuffle(List<T>& list) {
    for (int index = 0; index < list.Count(); ++index) {
        std::swap(list[index], list[Random::Range(index, list.Count())]);
    }
}

/// Whether a point of the world lies strictly inside a box that is given in a node's own space.
bool IsPointInOABB(const Node& space, Vec3 center, Vec3 size, Vec3 point);

/// By the trapezoidal rule, in `steps` equal steps.
float Integrate(const std::function<float(float)>& function, float from, float to, int steps);

template <class Curve>
float IntegrateCurve(const Curve& curve, float from, float to, int steps) {
    return Integrate([&curve](float time) { return curve.Evaluate(time); }, from, to, steps);
}

/// Where a ray, or a camera's ray through a point of the screen, meets the level plane at a height.
Vec3 GetPointInPlane(const Ray& ray, float planeHeight = 0);
Vec3 GetPointInPlane(const Camera& camera, Vec2 screenPoint, float planeHeight = 0);

/// Where a ray meets the ground ahead of it; zero when it does not.
Vec3 CastOnGround(const Ray& ray);

} // namespace MathUtil

inline namespace TransformExtensions {

/// A node's direct children, as the way-points of a path.
inline List<Ref<Node>> GetAllChildPoints(const Node& node) {
    return node.Children();
}

} // namespace TransformExtensions
} // namespace game
