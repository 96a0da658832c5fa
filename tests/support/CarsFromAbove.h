/*
 * Reads cars and buses from the loaded scene, flattens each to a rotated rectangle on the ground,
 * and compares each pair once. Two rectangles overlap when none of their edge directions separates
 * them. The result is readable text per overlapping pair, and an empty set means no overlap.
 */
#pragma once

#include "engine/animation/Animator.h"
#include "engine/scene/Scene.h"
#include "game/features/boosters/BusBoosterView.h"
#include "game/park/visitors/cars/CarAnimatorBinder.h"
#include "game/park/visitors/cars/CarMovementView.h"

#include <set>
#include <string>

namespace support {

/// The pairs of cars and buses whose outlines overlap, outside the tunnels through which they come and go.
inline std::set<std::string> CarsInOnePlace() {
    using namespace engine;
    // Half extents, x across and y along the vehicle, so this box measures 1.3 by 2.5.
    constexpr Vec2 HalfSize(0.65f, 1.25f); // A little less than a car's.
    constexpr Vec2 HalfBusSize(0.8f, 2.3f);
    constexpr float TunnelFromX = 49;

    struct Outline {
        Vec2 middle;
        Vec2 ahead;
        Vec2 halfSize;
        std::string id;
    };
    List<Outline> cars;
    const auto add = [&](const Node& body, Vec2 halfSize, const std::string& id) {
        // The limit is exclusive on both sides: x = -48.9 is kept, x = 49 is skipped.
        if (body.IsActiveInHierarchy() && std::abs(body.Position().x) < TunnelFromX) {
            const Vec3 ahead = body.Forward();
            // World z goes into the y of each Vec2. Dropping the height shortens the direction, so
            // it is normalised again; reach needs unit vectors to give true distances.
            cars.Add({{body.Position().x, body.Position().z}, glm::normalize(Vec2(ahead.x, ahead.z)), halfSize, id});
        }
    };
    for (const auto& car : Scenes::FindComponents<game::CarMovementView>()) {
        if (!car->IsUnderGround()) {
            // Measures the node that carries the animator binder, not the movement view's own
            // node.
            add(car->GetNode().GetComponentInChildren<game::CarAnimatorBinder>()->GetNode(), HalfSize, car->Id());
        }
    }
    for (const auto& bus : Scenes::FindComponents<game::BusBoosterView>()) {
        add(*bus->GetNode().Find("Body"), HalfBusSize, "bus");
    }

    const auto isApartAlong = [&](Vec2 axis, const Outline& one, const Outline& other) {
        const auto reach = [&](const Outline& car) {
            const Vec2 side(car.ahead.y, -car.ahead.x);
            // Half the rectangle's extent along the axis. Along its own heading a car gives 0 *
            // 0.65 + 1 * 1.25 = 1.25.
            return std::abs(glm::dot(axis, side)) * car.halfSize.x +
                   std::abs(glm::dot(axis, car.ahead)) * car.halfSize.y;
        };
        // Two cars in line are apart beyond 1.25 + 1.25 = 2.5; at exactly 2.5 they still count as
        // overlapping.
        return std::abs(glm::dot(axis, one.middle - other.middle)) > reach(one) + reach(other);
    };
    std::set<std::string> pairs;
    for (int first = 0; first < cars.Count(); ++first) {
        for (int second = first + 1; second < cars.Count(); ++second) {
            const Outline& one = cars[first];
            const Outline& other = cars[second];
            // For two rectangles, the two edge directions of each are enough to find a separating
            // line if one exists.
            const Vec2 axes[]{one.ahead, {one.ahead.y, -one.ahead.x}, other.ahead, {other.ahead.y, -other.ahead.x}};
            if (std::ranges::none_of(axes, [&](Vec2 axis) { return isApartAlong(axis, one, other); })) {
                // Buses share one id, so the positions tell them apart; pairs with identical text
                // merge in the set.
                pairs.insert(fmt::format("{} at {:.1f}, {:.1f} and {} at {:.1f}, {:.1f}", one.id, one.middle.x,
                                         one.middle.y, other.id, other.middle.x, other.middle.y));
            }
        }
    }
    return pairs;
}

} // namespace support
