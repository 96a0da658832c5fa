#pragma once

#include "engine/physics/Collider.h"

#include <limits>

namespace engine {

struct RaycastHit {
    Node& GetNode() const { return collider->GetNode(); }

    Ref<Collider> collider;
    Vec3 point{};
    float distance = 0;
};

/// Questions about the enabled colliders of all scenes, trigger volumes among them.
class Physics {
public:
    static constexpr float Unlimited = std::numeric_limits<float>::infinity();

    /// The nearest hit on the given layers.
    static std::optional<RaycastHit> Raycast(const Ray& ray, LayerMask layers = {}, float maxDistance = Unlimited);

    /// Every hit, nearest first.
    static List<RaycastHit> RaycastAll(const Ray& ray, LayerMask layers = {}, float maxDistance = Unlimited);
};

} // namespace engine
