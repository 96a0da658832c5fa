/*
 * Answers ray queries by testing a ray against the collider list that PhysicsWorld keeps for the
 * run. The query for one hit runs the full one and takes its first element, so it costs as much.
 */
#include "engine/physics/Physics.h"

#include "engine/physics/PhysicsWorld.h"

namespace engine {

std::optional<RaycastHit> Physics::Raycast(const Ray& ray, LayerMask layers, float maxDistance) {
    const List<RaycastHit> hits = RaycastAll(ray, layers, maxDistance);
    return hits.IsEmpty() ? std::nullopt : std::optional(hits.First());
}

List<RaycastHit> Physics::RaycastAll(const Ray& ray, LayerMask layers, float maxDistance) {
    // A direction of length 1 makes distances along the ray world lengths, so maxDistance means
    // the same for (0, 0, 5) as for (0, 0, 1).
    const Ray unit{ray.origin, Normalized(ray.direction)};
    List<RaycastHit> hits;
    for (const Weak<Collider>& collider : PerRun<PhysicsWorld>().EnabledColliders()) {
        if (!layers.Has(collider->GetNode().Layer())) {
            continue;
        }
        const std::optional<float> distance = collider->Intersect(unit);
        if (distance && *distance <= maxDistance) {
            hits.Add({collider, unit.PointAt(*distance), *distance});
        }
    }
    hits.SortBy([](const RaycastHit& hit) { return hit.distance; });
    return hits;
}

} // namespace engine
