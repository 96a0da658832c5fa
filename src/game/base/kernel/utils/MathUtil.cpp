/*
 * Stateless arithmetic and ray geometry; the camera overload and the ground cast both end in the
 * same ray-and-plane formula.
 */
#include "game/base/kernel/utils/MathUtil.h"

#include "engine/render/Camera.h"

namespace game {

int MathUtil::Mod(int a, int b) {
    const int remainder = Remainder(a, b);
    // For `Mod(1, -7)` the remainder 1 differs in sign from -7, so the result is -6.
    return remainder != 0 && (remainder < 0) != (b < 0) ? remainder + b : remainder;
}

bool MathUtil::IsPointInOABB(const Node& space, Vec3 center, Vec3 size, Vec3 point) {
    const Vec3 offset = glm::abs(space.InverseTransformPoint(point) - center);
    return offset.x < size.x / 2 && offset.y < size.y / 2 && offset.z < size.z / 2;
}

float MathUtil::Integrate(const std::function<float(float)>& function, float from, float to, int steps) {
    const float width = (to - from) / steps;
    // The two ends count half and the inner points fully. `steps` must be at least 1, as the width
    // divides by it.
    float sum = (function(from) + function(to)) / 2;
    for (int step = 1; step < steps; ++step) {
        sum += function(from + width * step);
    }
    return width * sum;
}

Vec3 MathUtil::GetPointInPlane(const Ray& ray, float planeHeight) {
    const float height = ray.origin.y - planeHeight;
    // Needs a ray that is not level, since its slope divides by `direction.y`.
    return {ray.origin.x - ray.direction.x / ray.direction.y * height, planeHeight,
            ray.origin.z - ray.direction.z / ray.direction.y * height};
}

Vec3 MathUtil::GetPointInPlane(const Camera& camera, Vec2 screenPoint, float planeHeight) {
    return GetPointInPlane(camera.ScreenPointToRay(screenPoint), planeHeight);
}

Vec3 MathUtil::CastOnGround(const Ray& ray) {
    // Opposite signs mean the ray approaches height 0; a level ray gives 0 and fails.
    const bool headsForGround = ray.origin.y * ray.direction.y < 0;
    return headsForGround ? GetPointInPlane(ray) : Vec3(0);
}

} // namespace game
