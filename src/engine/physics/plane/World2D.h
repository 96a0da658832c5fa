#pragma once

#include "engine/core/Engine.h"
#include "engine/physics/plane/Collider2D.h"

#include <memory>

class b2Body;
class b2World;

namespace engine {

class Body2D;

/// Moves the run's 2D bodies on each fixed step, and then tells the colliders' listeners of their contacts.
class World2D final : public EngineService {
public:
    World2D();
    ~World2D() override;

    void Add(Collider2D& collider);
    void Remove(const Collider2D& collider);
    void OnPhase(FramePhase phase) override;

private:
    struct Member {
        Weak<Collider2D> collider;
        Weak<Body2D> body;
        b2Body* simulated = nullptr;
        Vec2 position{}; ///< Of the node, after the last step.
    };

    struct Pair {
        Weak<Collider2D> first;
        Weak<Collider2D> second;

        bool operator==(const Pair&) const = default;
    };

    using Hook = void (IContactListener2D::*)(const Contact2D&);

    static void PrepareObstacle(Member& member);
    static void PrepareBody(Member& member);
    static void MoveNode(Member& member);
    List<Pair> FindContacts() const;
    void ReportContacts();
    static void Tell(const Pair& pair, Hook hook);

    std::unique_ptr<b2World> _world;
    List<Member> _members;
    List<Pair> _contacts;
};

} // namespace engine
