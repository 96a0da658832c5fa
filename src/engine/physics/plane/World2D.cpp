/*
 * Mirrors each enabled Collider2D as a Box2D body with a single fixture, whose user data points
 * back to the collider. On each fixed step, settings and node positions are copied into Box2D, the
 * simulation advances, and the results are copied back to the nodes of the bodies. Then listeners
 * hear how the contacts differ from those of the step before. Colliders beside a Body2D follow the
 * simulation, while the others follow their nodes. The world is made for the first collider and
 * dropped after a step that ends without members.
 */
#include "engine/physics/plane/World2D.h"

#include "engine/core/Log.h"
#include "engine/core/Time.h"
#include "engine/physics/plane/Body2D.h"
#include "engine/scene/Node.h"

#include <box2d/box2d.h>

namespace engine {
namespace {

constexpr float Gravity = 9.81f;
constexpr int VelocityIterations = 8;
constexpr int PositionIterations = 3;
constexpr int FewestCorners = 3;

b2Vec2 ToPlane(Vec2 vector) {
    return {vector.x, vector.y};
}

Vec2 FromPlane(b2Vec2 vector) {
    return {vector.x, vector.y};
}

// The angle in the plane comes from where the node's right axis points: (0, 1, 0) gives atan2(1,
// 0), a quarter turn.
float RadiansOf(const Node& node) {
    const Vec3 right = node.Right();
    return std::atan2(right.y, right.x);
}

std::unique_ptr<b2Shape> ShapeOf(const Collider2D& collider) {
    if (const auto* circle = dynamic_cast<const CircleCollider2D*>(&collider)) {
        auto shape = std::make_unique<b2CircleShape>();
        shape->m_radius = circle->radius;
        return shape;
    }
    auto shape = std::make_unique<b2PolygonShape>();
    if (const auto* box = dynamic_cast<const BoxCollider2D*>(&collider)) {
        // Box2D takes half extents, so a size of 4 by 2 is passed as 2 and 1.
        shape->SetAsBox(box->size.x / 2, box->size.y / 2);
        return shape;
    }
    const auto* polygon = dynamic_cast<const PolygonCollider2D*>(&collider);
    // Box2D merely asserts the number of corners, so it is checked here, where the error can name
    // the node.
    if (!polygon || polygon->corners.Count() < FewestCorners || polygon->corners.Count() > b2_maxPolygonVertices) {
        throw Error("{} needs a circle, a box or three to eight corners", collider.GetNode().Path());
    }
    const List<b2Vec2> corners = polygon->corners.Select(ToPlane);
    shape->Set(&corners.First(), corners.Count());
    return shape;
}

// Scales the inertia along with the mass, so that the body turns as its shape demands. A box of 2
// by 2 has mass 4 at density 1, and a wanted mass of 8 doubles both. Static and kinematic bodies
// report a mass of 0 and are left alone, as they are when the wanted mass is not positive.
void SetMass(b2Body& simulated, float mass) {
    b2MassData data;
    simulated.GetMassData(&data);
    if (data.mass > 0 && mass > 0 && data.mass != mass) {
        data.I *= mass / data.mass;
        data.mass = mass;
        simulated.SetMassData(&data);
    }
}

// Reads back the pointer that Add stored, so a fixture in this world must be made there.
Collider2D& ColliderOf(b2Fixture& fixture) {
    return *reinterpret_cast<Collider2D*>(fixture.GetUserData().pointer);
}

void TellOne(const Ref<Collider2D>& collider, const Ref<Collider2D>& other,
             void (IContactListener2D::*hook)(const Contact2D&)) {
    if (!collider) {
        return;
    }
    for (const Ref<IContactListener2D>& listener : collider->GetNode().GetComponents<IContactListener2D>()) {
        // Tested for each listener, because an earlier hook may have destroyed a later listener or
        // the other collider.
        if (listener && other) {
            Guarded("contact", [&] { ((*listener).*hook)({*other, collider->isTrigger || other->isTrigger}); });
        }
    }
}

} // namespace

// Defined here, where Box2D's header is included, because the unique_ptr needs the complete
// b2World to delete it.
World2D::World2D() = default;
World2D::~World2D() = default;

void World2D::Add(Collider2D& collider) {
    // The shape comes first because ShapeOf may throw, and then neither a world nor a body has
    // been made.
    const std::unique_ptr<b2Shape> shape = ShapeOf(collider);
    if (!_world) {
        _world = std::make_unique<b2World>(b2Vec2(0, -Gravity));
    }
    const Vec2 position = collider.GetNode().Position();
    b2BodyDef placement;
    placement.position = ToPlane(position);
    placement.angle = RadiansOf(collider.GetNode());
    b2Body* simulated = _world->CreateBody(&placement);

    b2FixtureDef fixture;
    fixture.shape = shape.get();
    // Gives a dynamic body a mass and an inertia for SetMass to scale.
    fixture.density = 1;
    fixture.userData.pointer = reinterpret_cast<uintptr_t>(&collider);
    // Box2D clones the shape, so the local one may go when Add returns.
    simulated->CreateFixture(&fixture);
    _members.Add({&collider, collider.GetComponent<Body2D>(), simulated, position});
}

void World2D::Remove(const Collider2D& collider) {
    // Compares the address kept in the fixture, which does not depend on the weak reference still
    // resolving. A collider that is not a member, such as one whose Add threw, is ignored.
    const int index = _members.FindIndex(
        [&](const Member& member) { return &ColliderOf(*member.simulated->GetFixtureList()) == &collider; });
    if (index >= 0) {
        _world->DestroyBody(_members.TakeAt(index).simulated);
    }
}

void World2D::OnPhase(FramePhase phase) {
    if (phase != FramePhase::FixedStep || !_world) {
        return;
    }
    // These fields are copied on each step, so a change to them counts from the next one without
    // any notice to the world.
    for (Member& member : _members) {
        b2Fixture& fixture = *member.simulated->GetFixtureList();
        fixture.SetSensor(member.collider->isTrigger);
        fixture.SetFriction(member.collider->friction);
        fixture.SetRestitution(member.collider->bounciness);
        member.body ? PrepareBody(member) : PrepareObstacle(member);
    }
    _world->Step(Time::FixedStepSeconds, VelocityIterations, PositionIterations);
    for (Member& member : _members) {
        if (member.body) {
            MoveNode(member);
        }
    }
    ReportContacts();
}

/// An obstacle that has moved is given the speed that takes it to its node within the step.
void World2D::PrepareObstacle(Member& member) {
    b2Body& simulated = *member.simulated;
    const Node& node = member.collider->GetNode();
    const Vec2 way = Vec2(node.Position()) - FromPlane(simulated.GetPosition());
    // The remainder picks the shorter way round: from 3.1 to -3.1 is a difference of -6.2, which
    // becomes about 0.083.
    const float turn = std::remainder(RadiansOf(node) - simulated.GetAngle(), 2 * Pi);
    // Only a body that is still static may be skipped. A kinematic one needs its speed set on each
    // step, about 0 once the node rests, or it would drift on at its last speed.
    if (simulated.GetType() == b2_staticBody && glm::length(way) < b2_linearSlop && std::abs(turn) < b2_angularSlop) {
        return;
    }
    simulated.SetType(b2_kinematicBody);
    // Box2D moves a body by at most b2_maxTranslation in one step, so a longer way is covered by
    // placing it directly.
    if (glm::length(way) > b2_maxTranslation) {
        simulated.SetTransform(ToPlane(node.Position()), RadiansOf(node));
        return;
    }
    simulated.SetLinearVelocity(ToPlane(way / Time::FixedStepSeconds));
    simulated.SetAngularVelocity(turn / Time::FixedStepSeconds);
}

void World2D::PrepareBody(Member& member) {
    b2Body& simulated = *member.simulated;
    Body2D& body = *member.body;
    // With both axes frozen the body becomes kinematic, so contacts cannot push it while it still
    // stops others.
    const bool isHeld = body.constraints.freezesX && body.constraints.freezesY;
    simulated.SetType(body.isKinematic || isHeld ? b2_kinematicBody : b2_dynamicBody);
    simulated.SetFixedRotation(body.constraints.freezesRotation);
    simulated.SetLinearDamping(body.linearDamping);
    simulated.SetAngularDamping(body.angularDamping);
    simulated.SetGravityScale(body.constraints.freezesY ? 0 : body.gravityScale);
    SetMass(simulated, body.mass);

    // A position other than the one MoveNode recorded means that the node was moved from outside,
    // and the body follows. Without the comparison, the body would be woken on every step and
    // never fall asleep.
    if (const Vec2 position = body.GetNode().Position(); position != member.position) {
        member.position = position;
        simulated.SetTransform(ToPlane(position), RadiansOf(body.GetNode()));
        simulated.SetAwake(true);
    }
    // Setting a velocity wakes a body, and only one that may fall asleep ever comes to a true rest.
    if (const Vec2 velocity = isHeld ? Vec2(0) : body.velocity; velocity != FromPlane(simulated.GetLinearVelocity())) {
        simulated.SetLinearVelocity(ToPlane(velocity));
    }
    // The exchange empties both sums even for a kinematic body, on which Box2D ignores impulses,
    // so they do not pile up until it turns dynamic.
    if (body._impulse != Vec2(0) || body._angularImpulse != 0) {
        simulated.ApplyLinearImpulseToCenter(ToPlane(std::exchange(body._impulse, Vec2(0))), true);
        simulated.ApplyAngularImpulse(std::exchange(body._angularImpulse, 0), true);
    }
}

void World2D::MoveNode(Member& member) {
    b2Body& simulated = *member.simulated;
    Body2D& body = *member.body;
    const glm::bvec2 isFrozen{body.constraints.freezesX, body.constraints.freezesY};
    // Where a flag is true, mix takes its second value. With x frozen, a simulated (1.2, 3) and a
    // former (1, 4) give (1, 3).
    const Vec2 position = glm::mix(FromPlane(simulated.GetPosition()), member.position, isFrozen);
    body.velocity = glm::mix(FromPlane(simulated.GetLinearVelocity()), Vec2(0), isFrozen);
    // Puts the simulated body back on its frozen axis, or small shifts from contacts would add up
    // over the steps.
    if (glm::any(isFrozen)) {
        simulated.SetTransform(ToPlane(position), simulated.GetAngle());
    }

    Node& node = body.GetNode();
    node.SetPosition({position, node.Position().z});
    if (!body.constraints.freezesRotation) {
        node.SetEulerAngles({0, 0, simulated.GetAngle() / RadiansPerDegree});
    }
    // Read back from the node, so that the exact comparison in PrepareBody finds no change even if
    // the node returns a slightly different value.
    member.position = node.Position();
}

List<World2D::Pair> World2D::FindContacts() const {
    List<Pair> pairs;
    for (b2Contact* contact = _world->GetContactList(); contact; contact = contact->GetNext()) {
        // Box2D also lists pairs of which only the bounding boxes overlap.
        if (contact->IsTouching()) {
            pairs.Add({&ColliderOf(*contact->GetFixtureA()), &ColliderOf(*contact->GetFixtureB())});
        }
    }
    return pairs;
}

void World2D::ReportContacts() {
    const List<Pair> before = std::exchange(_contacts, FindContacts());
    for (const Pair& pair : before) {
        if (!_contacts.Contains(pair)) {
            Tell(pair, &IContactListener2D::OnContactExit);
        }
    }
    for (const Pair& pair : _contacts) {
        Tell(pair, before.Contains(pair) ? &IContactListener2D::OnContactStay : &IContactListener2D::OnContactEnter);
    }
    // When the last collider leaves between steps, Remove keeps the empty world, so one more step
    // runs and reports the exits before the world goes.
    if (_members.IsEmpty()) {
        _world.reset(); // So that the next fall does not depend on the ones before it.
    }
}

void World2D::Tell(const Pair& pair, Hook hook) {
    TellOne(pair.first, pair.second, hook);
    TellOne(pair.second, pair.first, hook);
}

} // namespace engine
