/*
 * Lets the 2D physics run on small scenes and checks where bodies end up and which contacts they
 * report. MakeTable builds a ball above a thin trigger gate, a floor whose top is at y 0 and a
 * pusher to the left. ContactLog writes round brackets for triggers and square ones for solid
 * contacts, so its string shows how the contacts nest and follow each other.
 */
#include "engine/core/Engine.h"
#include "engine/physics/plane/Body2D.h"
#include "engine/physics/plane/Collider2D.h"
#include "engine/scene/Assets.h"
#include "engine/scene/Node.h"
#include "engine/tween/Tweens.h"

#include <gtest/gtest.h>

namespace engine {
namespace {

class ContactLog : public Component, public IContactListener2D {
public:
    void OnContactEnter(const Contact2D& contact) override { log += contact.isTrigger ? "(" : "["; }
    void OnContactStay(const Contact2D&) override { ++stays; }
    void OnContactExit(const Contact2D& contact) override { log += contact.isTrigger ? ")" : "]"; }

    std::string log;
    int stays = 0;
};

Ref<Node> MakeTable() {
    return Instantiate(Assets::ParsePrefab(R"(
        <Node>
          <Node name="Ball" as="Body2D CircleCollider2D" position="0 4 7"/>
          <Node name="Gate" as="BoxCollider2D" position="0 2.5 0" size="2 0.2" isTrigger="true"/>
          <Node name="Floor" as="BoxCollider2D" position="0 -0.5 0" size="20 1"/>
          <Node name="Pusher" as="PolygonCollider2D" position="-3 0 0" corners="-1 0.1, 0 0.1, 0 1, -1 1"/>
        </Node>)"));
}

TEST(World2DTest, ABallFallsThroughATriggerAndRestsOnTheFloor) {
    const Ref<Node> ball = MakeTable()->Find("Ball");
    const Ref<ContactLog> contacts = ball->AddComponent<ContactLog>();
    Engine::Current().Run(3);

    // The ball has passed through the gate and met the floor once; a bounce would have added
    // another pair of square brackets.
    EXPECT_EQ(contacts->log, "()[");
    EXPECT_GT(contacts->stays, 50);
    EXPECT_NEAR(ball->Position().y, 0.5f, 0.02f);
    // The simulation works in the plane, so the depth of 7 given in the prefab must survive it.
    EXPECT_EQ(ball->Position().z, 7);
    EXPECT_EQ(ball->GetComponent<Body2D>()->velocity, Vec2(0));

    ball->SetActive(false);
    Engine::Current().Run(0.1);
    EXPECT_EQ(contacts->log, "()[]");
}

TEST(World2DTest, ABallThatFrictionHoldsOnAPegComesToATrueRest) {
    const Ref<Node> board = Instantiate(Assets::ParsePrefab(R"(
        <Node>
          <Node name="Ball" as="Body2D CircleCollider2D" position="0.03 1 0" friction="1"/>
          <Node name="Peg" as="CircleCollider2D" friction="1"/>
        </Node>)"));
    const Ref<Body2D> ball = board->GetComponentInChildren<Body2D>();
    // A ball that cannot roll is held on the slightly sloping contact by friction alone. It must
    // reach a velocity of exactly zero, as a remaining tremble would fail one of the ten checks.
    ball->constraints.freezesRotation = true;
    Engine::Current().Run(2);
    for (int step = 0; step < 10; ++step) {
        Engine::Current().Run(0.02);
        EXPECT_EQ(ball->velocity, Vec2(0));
    }
    EXPECT_GT(ball->GetNode().Position().y, 0.9f);
}

TEST(World2DTest, ATweenedObstaclePushesARestingBall) {
    const Ref<Node> table = MakeTable();
    Engine::Current().Run(3);
    // The pusher's right side is at its node's x, so it ends at 1 and the ball, with radius 0.5,
    // has to be at about 1.5 or beyond.
    Tweens::MoveX(*table->Find("Pusher"), 1, 1);
    Engine::Current().Run(1);
    EXPECT_GT(table->Find("Ball")->Position().x, 1.4f);
}

TEST(World2DTest, AnImpulseActsByMassAndOnlyAlongFreeAxes) {
    const Ref<Body2D> ball = MakeTable()->GetComponentInChildren<Body2D>();
    ball->mass = 2;
    ball->constraints.freezesY = true;
    // An impulse of 4 on a mass of 2 gives a speed of 2, hence x 2 after a second. The frozen axis
    // ignores the impulse and gravity alike.
    ball->AddForce({4, 4}, ForceMode2D::Impulse);
    Engine::Current().Run(1);
    EXPECT_NEAR(ball->GetNode().Position().x, 2, 0.1f);
    EXPECT_EQ(ball->GetNode().Position().y, 4);
}

} // namespace
} // namespace engine
