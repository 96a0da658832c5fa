/*
 * Pushes a ball on contact, either once as it enters or at each stay callback, as applyForceOn
 * selects. Push picks a strength between force.x and force.y, takes the direction from
 * DirectionFor and adds the force to the ball's body.
 */
#include "game/features/minigames/pachinko/board/PachinkoObstacleAccelerator.h"

#include "game/base/kernel/diagnostics/Debug.h"

namespace game {

DESCRIBE(PachinkoObstacleAccelerator) {
    FIELDS(applyForceOn, side, mode, force);
}

void PachinkoObstacleAccelerator::ResetForceLerpValue() {
    // A value outside 0 to 1 makes Push draw at random.
    _forceLerpValue = -1;
}

void PachinkoObstacleAccelerator::HandleEnterInternal(const Contact2D& contact) {
    if (applyForceOn == ApplyForceOn::Enter) {
        Push(contact);
    }
}

void PachinkoObstacleAccelerator::HandleStayInternal(const Contact2D& contact) {
    if (applyForceOn == ApplyForceOn::Stay) {
        Push(contact);
    }
}

void PachinkoObstacleAccelerator::Push(const Contact2D& contact) {
    Body2D& ball = *contact.other.GetComponent<Body2D>();
    // With force {1, 4}, a fixed 0.5 gives a strength of 2.5, while -1 leaves the share to
    // Random::Value.
    const float share = _forceLerpValue >= 0 && _forceLerpValue <= 1 ? _forceLerpValue : Random::Value();
    ball.AddForce(DirectionFor(ball, contact.isTrigger) * Lerp(force.x, force.y, share), mode);
}

Vec2 PachinkoObstacleAccelerator::DirectionFor(const Body2D& ball, bool isTrigger) const {
    switch (side) {
    case Side::TargetLeft:
        return {-1, 0};
    case Side::TargetRight:
        return {1, 0};
    case Side::Up:
        return -Vec2(GetNode().Up());
    case Side::Down:
        return GetNode().Up();
    case Side::Normal:
        break;
    }
    // A trigger contact gets a zero direction, so the push adds nothing.
    if (isTrigger) {
        Debug::LogError("Can't apply force from a collider normal");
        return {};
    }
    return Normalized(ball.velocity);
}

} // namespace game
