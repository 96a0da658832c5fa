#pragma once

#include "engine/core/List.h"
#include "engine/core/Math.h"
#include "engine/scene/Component.h"

namespace engine {

/// A shape in the world's x and y. Beside a `Body2D` it is that body's; by itself it is an obstacle, which pushes
/// bodies aside when a tween moves its node. Its measures are the world's, whatever the node's scale, and count from
/// the time that it is enabled.
class Collider2D : public Component {
public:
    static void Describe(Type<Collider2D>& type);

    /// A trigger stops nothing, and only tells of the bodies inside it.
    bool isTrigger = false;
    // Two shapes rub by the geometric mean of their frictions, and bounce by the higher bounciness.
    float friction = 0.4f;
    float bounciness = 0;

protected:
    void OnEnable() override;
    void OnDisable() override;
};

class CircleCollider2D : public Collider2D {
public:
    static void Describe(Type<CircleCollider2D>& type);

    float radius = 0.5f;
};

class BoxCollider2D : public Collider2D {
public:
    static void Describe(Type<BoxCollider2D>& type);

    Vec2 size{1};
};

/// A convex outline of three to eight corners.
class PolygonCollider2D : public Collider2D {
public:
    static void Describe(Type<PolygonCollider2D>& type);

    Array<Vec2> corners;
};

/// Another shape that touches a collider, or overlaps it where either is a trigger.
struct Contact2D {
    Collider2D& other;
    bool isTrigger;
};

/// A component beside a collider. It hears of contacts after each fixed step: first of those that ended, then of those
/// that began or go on.
class IContactListener2D : public virtual Object {
public:
    virtual void OnContactEnter(const Contact2D& contact) {}
    virtual void OnContactStay(const Contact2D& contact) {}
    /// Also for a shape that was deactivated, but not for one that was destroyed.
    virtual void OnContactExit(const Contact2D& contact) {}
};

} // namespace engine
