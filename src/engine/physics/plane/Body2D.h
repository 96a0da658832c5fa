#pragma once

#include "engine/core/Math.h"
#include "engine/scene/Component.h"

namespace engine {

enum class ForceMode2D {
    Force,  ///< Pushes for the length of one fixed step.
    Impulse ///< Changes the speed at once.
};
ENUM_NAMES(ForceMode2D, Force, Impulse);

/// The ways in which a body may not move.
struct Constraints2D {
    bool freezesX = false;
    bool freezesY = false;
    bool freezesRotation = false;
};

/// Lets its node fall and bounce in the world's x and y, in the shape of the `Collider2D` beside it. It moves on the
/// fixed step, so the same seed gives the same fall. Setting the node's position puts it there.
class Body2D : public Component {
public:
    static void Describe(Type<Body2D>& type);

    void AddForce(Vec2 force, ForceMode2D mode = ForceMode2D::Force);
    void AddTorque(float torque, ForceMode2D mode = ForceMode2D::Force);

    /// Exactly zero once it has come to rest.
    Vec2 velocity{};
    float mass = 1;
    float linearDamping = 0;
    float angularDamping = 0.05f;
    float gravityScale = 1;
    /// Nothing pushes a kinematic body.
    bool isKinematic = false;
    Constraints2D constraints;

private:
    friend class World2D;

    // What has been added since the last step.
    Vec2 _impulse{};
    float _angularImpulse = 0;
};

} // namespace engine
