/*
 * Drives an obstacle's animator from contacts: optional states play on enter and exit, and an
 * optional bool follows isTargetInside.
 */
#include "game/features/minigames/pachinko/board/PachinkoObstacleCollitionAnimation.h"

#include "engine/animation/Animator.h"

namespace game {

DESCRIBE(PachinkoObstacleCollitionAnimation) {
    FIELDS(animator, hasEnterState, animEnterState, hasExitState, animExitState, hasStayParam, animStayParam);
}

void PachinkoObstacleCollitionAnimation::HandleEnterInternal(const Contact2D& contact) {
    if (hasEnterState) {
        animator->Play(animEnterState);
    }
    RefreshStayParam();
}

void PachinkoObstacleCollitionAnimation::HandleExitInternal(const Contact2D& contact) {
    // Set before the exit state is played, the reverse of the order on enter.
    RefreshStayParam();
    if (hasExitState) {
        animator->Play(animExitState);
    }
}

void PachinkoObstacleCollitionAnimation::RefreshStayParam() {
    if (hasStayParam) {
        animator->SetBool(animStayParam, isTargetInside);
    }
}

} // namespace game
