#pragma once

#include "engine/scene/Component.h"

namespace engine {

/// A shape on a node's layer that rays hit. Nothing is pushed by it.
class Collider : public Component {
public:
    static void Describe(Type<Collider>& type);

    /// How far along a ray (of unit direction) it is entered. A ray that starts inside does not hit it.
    virtual std::optional<float> Intersect(const Ray& ray) const = 0;

    /// The point in or on it that is nearest to a point of the world.
    virtual Vec3 ClosestPoint(Vec3 point) const = 0;
    virtual Bounds WorldBounds() const = 0;
    virtual bool Overlaps(const Collider& other) const = 0;

    Vec3 WorldCenter() const { return GetNode().TransformPoint(center); }

    Vec3 center{};

    /// A trigger volume tells the `ITriggerListener`s of its node of the bodies that come and go.
    bool isTrigger = false;

protected:
    void OnEnable() override;

private:
    friend class PhysicsWorld;

    bool _isListed = false;
};

class BoxCollider : public Collider {
public:
    static void Describe(Type<BoxCollider>& type);

    std::optional<float> Intersect(const Ray& ray) const override;
    Vec3 ClosestPoint(Vec3 point) const override;
    Bounds WorldBounds() const override;
    bool Overlaps(const Collider& other) const override;

    Vec3 size{1};
};

class SphereCollider : public Collider {
public:
    static void Describe(Type<SphereCollider>& type);

    std::optional<float> Intersect(const Ray& ray) const override;
    Vec3 ClosestPoint(Vec3 point) const override;
    Bounds WorldBounds() const override;
    bool Overlaps(const Collider& other) const override;

    float radius = 0.5f;

private:
    float WorldRadius() const;
};

/// Marks a node as a body that code moves about: the colliders on it set off trigger volumes.
class RigidBody : public Component {
public:
    Vec3 Position() const { return GetNode().Position(); }
    Quat Rotation() const { return GetNode().Rotation(); }
    void MovePosition(Vec3 position) { GetNode().SetPosition(position); }
    void MoveRotation(Quat rotation) { GetNode().SetRotation(rotation); }
};

/// A component beside a trigger volume. Volumes are looked at on every fixed step.
class ITriggerListener : public virtual Object {
public:
    virtual void OnTriggerEnter(Collider& other) = 0;

    /// Also for a body that was deactivated inside, but not for one that was destroyed.
    virtual void OnTriggerExit(Collider& other) {}
};

} // namespace engine
