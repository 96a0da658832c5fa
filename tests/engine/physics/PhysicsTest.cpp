/*
 * Checks ray queries and trigger messages against colliders with known positions. Place puts a
 * collider of the wanted shape on a node of its own, with its default size. The ray test asks
 * right after each change, without an engine step, while the trigger test has to run the engine
 * for Doorbell to be told of arrivals and departures.
 */
#include "engine/physics/Physics.h"

#include "engine/core/Engine.h"

#include <gtest/gtest.h>

namespace engine {
namespace {

template <class Shape>
Ref<Shape> Place(Vec3 position) {
    const Ref<Node> node = Node::Create("Shape");
    node->SetPosition(position);
    return node->AddComponent<Shape>();
}

class Doorbell : public Component, public ITriggerListener {
public:
    void OnTriggerEnter(Collider&) override { log += "+"; }
    void OnTriggerExit(Collider&) override { log += "-"; }

    std::string log;
};

TEST(PhysicsTest, ARayHitsTheNearestEnabledColliderOfItsLayers) {
    const Ref<BoxCollider> box = Place<BoxCollider>({0, 0, 10});
    box->GetNode().SetLocalScale(Vec3(2));
    // Scaled to 2 and turned by 45 degrees, the box points an edge at the ray, which lies half a
    // diagonal, the square root of 2, in front of its centre.
    box->GetNode().SetEulerAngles({0, 45, 0});
    box->GetNode().SetLayer(LayerMask::LayerOf("Rides"));
    const Ref<SphereCollider> ball = Place<SphereCollider>({0, 0, 5});
    const Ray ray{{0, 0, 0}, {0, 0, 3}};

    EXPECT_FLOAT_EQ(Physics::Raycast(ray).value().distance, 4.5f);
    EXPECT_NEAR(Physics::Raycast(ray, LayerMask::Of("Rides")).value().point.z, 10 - std::sqrt(2), 1e-4);
    // The ball is hit at 4.5, so a reach of 4 falls short. The next two rays pass beside the box,
    // whose half diagonal is 1.41, and start inside it.
    EXPECT_FALSE(Physics::Raycast(ray, {}, 4));
    EXPECT_FALSE(Physics::Raycast({{1.5f, 0, 0}}));
    EXPECT_FALSE(Physics::Raycast({{0, 0, 10}}));

    ball->GetNode().SetActive(false);
    EXPECT_EQ(Physics::RaycastAll(ray).Count(), 1);
    ball->GetNode().SetActive(true);
    EXPECT_EQ(Physics::RaycastAll(ray).Count(), 2);
}

TEST(PhysicsTest, ATriggerHearsOfBodiesComingAndGoing) {
    const Ref<BoxCollider> door = Place<BoxCollider>({});
    door->isTrigger = true;
    const Ref<Doorbell> bell = door->GetNode().AddComponent<Doorbell>();
    Place<BoxCollider>({});
    for (const Ref<Collider>& body : List<Ref<Collider>>{Place<SphereCollider>({}), Place<BoxCollider>({})}) {
        bell->log.clear();
        body->GetNode().AddComponent<RigidBody>();
        // Two shapes of half width 0.5 touch below a distance of 1, so -0.9 enters and 1.1 leaves.
        // The first position is set before time runs, or the body would be met at the origin.
        for (float x : {-1.1f, -0.9f, 0.5f, 1.1f}) {
            body->GetNode().SetPosition({x, 0, 0});
            Engine::Current().Run(0.1);
        }
        EXPECT_EQ(bell->log, "+-");
    }
}

} // namespace
} // namespace engine
