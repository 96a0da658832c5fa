#pragma once

#include "engine/physics/plane/Body2D.h"
#include "engine/physics/plane/Collider2D.h"
#include "game/features/minigames/pachinko/board/PachinkoBallCollisionDetector.h"

namespace game {

/// Pushes the balls that meet it.
class PachinkoObstacleAccelerator : public PachinkoBallCollisionDetector {
public:
    static void Describe(Type<PachinkoObstacleAccelerator>& type);

    enum class ApplyForceOn { Enter, Stay };
    /// `Normal` is along the ball's way after its bounce.
    enum class Side { TargetLeft, TargetRight, Up, Down, Normal };

    /// From 0 to 1 fixes its strength within its range; otherwise each push is drawn anew.
    void SetForceLerpValue(float value) { _forceLerpValue = value; }
    void ResetForceLerpValue();

protected:
    void HandleEnterInternal(const Contact2D& contact) override;
    void HandleStayInternal(const Contact2D& contact) override;

private:
    void Push(const Contact2D& contact);
    Vec2 DirectionFor(const Body2D& ball, bool isTrigger) const;

    ApplyForceOn applyForceOn = ApplyForceOn::Enter;
    Side side = Side::TargetLeft;
    ForceMode2D mode = ForceMode2D::Force;
    Vec2 force{1, 4};
    float _forceLerpValue = -1;
};
ENUM_NAMES(PachinkoObstacleAccelerator::ApplyForceOn, Enter, Stay);
ENUM_NAMES(PachinkoObstacleAccelerator::Side, TargetLeft, TargetRight, Up, Down, Normal);

} // namespace game
