/*
 * Turns nodes, either a little at each fixed step or by the distance of a drag.
 */
#include "game/base/kernel/feedback/Motions.h"

namespace game {

DESCRIBE(animspeed) {
    FIELDS(anim);
}

DESCRIBE(Rotate) {
    FIELDS(RotationSpeed, Axis);
}

void Rotate::OnFixedStep() {
    // Scaled by the step, so a speed of 90 with a step of 0.02 seconds turns 1.8 degrees.
    GetNode().SetRotation(GetNode().Rotation() * FromEuler(Axis * RotationSpeed * Time::FixedStepSeconds));
}

DESCRIBE(RotateTargetByTouch) {
    OPTIONAL_FIELDS(target);
}

void RotateTargetByTouch::OnDrag(PointerEvent& event) {
    if (target) {
        target->SetLocalRotation(target->LocalRotation() * AngleAxis(-event.delta.x, {0, 1, 0}));
    }
}

DESCRIBE(Spline) {
    FIELDS(_angle, _curveApperture);
}

} // namespace game
