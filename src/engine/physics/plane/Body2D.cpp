/*
 * Gathers forces and torques as impulses, which World2D applies and sets back to zero on the next
 * fixed step.
 */
#include "engine/physics/plane/Body2D.h"

#include "engine/core/Time.h"
#include "engine/core/Type.h"

namespace engine {
namespace {

// An impulse is force times time: were a step 0.02 seconds, a Force of 10 would add 0.2, and an
// Impulse of 10 adds 10.
float SecondsOf(ForceMode2D mode) {
    return mode == ForceMode2D::Force ? Time::FixedStepSeconds : 1;
}

} // namespace

DESCRIBE(Body2D) {
    FIELDS(mass, linearDamping, angularDamping, gravityScale, isKinematic);
}

void Body2D::AddForce(Vec2 force, ForceMode2D mode) {
    _impulse += force * SecondsOf(mode);
}

void Body2D::AddTorque(float torque, ForceMode2D mode) {
    _angularImpulse += torque * SecondsOf(mode);
}

} // namespace engine
