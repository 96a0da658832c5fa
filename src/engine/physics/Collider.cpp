/*
 * Works out ray hits, closest points, bounds and overlaps for boxes and spheres. A box is turned
 * into an OrientedBox for each question and handled along its own axes, while a sphere needs only
 * its world centre and radius. Two boxes are compared directly; every other pair comes down to the
 * ClosestPoint of one shape and the radius of a sphere.
 */
#include "engine/physics/Collider.h"

#include "engine/physics/PhysicsWorld.h"

namespace engine {
namespace {

/// A box in the world: its centre, its own three directions, and half its size along each.
struct OrientedBox {
    // The absolute value keeps half sizes positive under a mirrored scale: a size of 2 scaled by
    // -3 gives 3.
    explicit OrientedBox(const BoxCollider& box)
        : center(box.WorldCenter()),
          axes(glm::mat3_cast(box.GetNode().Rotation())),
          half(glm::abs(box.size * box.GetNode().WorldScale()) / 2.0f) {}

    // Multiplying from the left takes the dot product with each axis, which turns a world vector
    // into the box's own directions. `axes * vector` turns it back.
    Vec3 Along(Vec3 vector) const { return vector * axes; }
    // Half the length of the box's shadow on a unit direction.
    float ReachAlong(Vec3 direction) const { return glm::dot(glm::abs(Along(direction)), half); }

    // Two boxes are apart exactly when some direction separates their shadows. It is enough to try
    // the three axes of each and the nine cross products between them. Boxes that just touch
    // overlap.
    bool Overlaps(const OrientedBox& other) const {
        const auto separates = [&](Vec3 direction) {
            const float gap = std::abs(glm::dot(other.center - center, direction));
            return gap > ReachAlong(direction) + other.ReachAlong(direction);
        };
        for (int own = 0; own < 3; ++own) {
            if (separates(axes[own]) || separates(other.axes[own])) {
                return false;
            }
            for (int theirs = 0; theirs < 3; ++theirs) {
                if (separates(Normalized(glm::cross(axes[own], other.axes[theirs])))) {
                    return false;
                }
            }
        }
        return true;
    }

    Vec3 center;
    glm::mat3 axes;
    Vec3 half;
};

} // namespace

DESCRIBE(Collider) {
    FIELDS(center, isTrigger);
}

DESCRIBE(BoxCollider) {
    FIELDS(size);
}

DESCRIBE(SphereCollider) {
    FIELDS(radius);
}

REGISTER(RigidBody);

void Collider::OnEnable() {
    PerRun<PhysicsWorld>().Add(*this);
}

std::optional<float> BoxCollider::Intersect(const Ray& ray) const {
    const OrientedBox box(*this);
    const Vec3 origin = box.Along(ray.origin - box.center);
    const Vec3 direction = box.Along(ray.direction);
    float entry = -std::numeric_limits<float>::infinity();
    float exit = std::numeric_limits<float>::infinity();
    for (int axis = 0; axis < 3; ++axis) {
        // The ray is inside the box while it is between both faces on every axis. From x = -5
        // along +x towards a half size of 1, toMiddle is 5 and halfWay 1, so it enters at 4 and
        // leaves at 6. A ray parallel to the faces can only miss them or stay between them.
        if (direction[axis] != 0) {
            const float toMiddle = -origin[axis] / direction[axis];
            const float halfWay = box.half[axis] / std::abs(direction[axis]);
            entry = std::max(entry, toMiddle - halfWay);
            exit = std::min(exit, toMiddle + halfWay);
        } else if (std::abs(origin[axis]) > box.half[axis]) {
            return std::nullopt;
        }
    }
    // A negative entry means that the box is behind the ray or round its start. An entry after the
    // exit means that the ray passes by.
    return entry >= 0 && entry <= exit ? std::optional(entry) : std::nullopt;
}

Vec3 BoxCollider::ClosestPoint(Vec3 point) const {
    const OrientedBox box(*this);
    return box.center + box.axes * glm::clamp(box.Along(point - box.center), -box.half, box.half);
}

Bounds BoxCollider::WorldBounds() const {
    const OrientedBox box(*this);
    const Vec3 reach{box.ReachAlong({1, 0, 0}), box.ReachAlong({0, 1, 0}), box.ReachAlong({0, 0, 1})};
    return {box.center - reach, box.center + reach};
}

bool BoxCollider::Overlaps(const Collider& other) const {
    const auto* box = dynamic_cast<const BoxCollider*>(&other);
    // Hands other shapes the question, so their Overlaps must not hand a box back.
    return box ? OrientedBox(*this).Overlaps(OrientedBox(*box)) : other.Overlaps(*this);
}

std::optional<float> SphereCollider::Intersect(const Ray& ray) const {
    const float toNearest = glm::dot(WorldCenter() - ray.origin, ray.direction);
    const float miss = glm::distance(ray.PointAt(toNearest), WorldCenter());
    const float reach = WorldRadius();
    if (miss > reach) {
        return std::nullopt;
    }
    // Pythagoras gives half the chord: with a radius of 1, a miss of 0.6 and the nearest point at
    // 5, the entry is 5 - 0.8 = 4.2.
    const float entry = toNearest - std::sqrt(reach * reach - miss * miss);
    return entry >= 0 ? std::optional(entry) : std::nullopt;
}

Vec3 SphereCollider::ClosestPoint(Vec3 point) const {
    return MoveTowards(WorldCenter(), point, WorldRadius());
}

Bounds SphereCollider::WorldBounds() const {
    return {WorldCenter() - WorldRadius(), WorldCenter() + WorldRadius()};
}

bool SphereCollider::Overlaps(const Collider& other) const {
    return glm::distance(other.ClosestPoint(WorldCenter()), WorldCenter()) <= WorldRadius();
}

float SphereCollider::WorldRadius() const {
    const Vec3 scale = glm::abs(GetNode().WorldScale());
    // A sphere stays round under an uneven scale and takes the largest: a radius of 0.5 scaled by
    // (1, 2, 3) becomes 1.5.
    return radius * std::max({scale.x, scale.y, scale.z});
}

} // namespace engine
