/*
 * Declares the detector that turns contacts into animator states and a bool, each switched on by
 * its own flag.
 */
#pragma once

#include "game/features/minigames/pachinko/board/PachinkoBallCollisionDetector.h"

namespace engine {
class Animator;
}

namespace game {

/// Tells an obstacle's animator that a ball comes and goes.
class PachinkoObstacleCollitionAnimation : public PachinkoBallCollisionDetector {
public:
    static void Describe(Type<PachinkoObstacleCollitionAnimation>& type);

protected:
    void HandleEnterInternal(const Contact2D& contact) override;
    void HandleExitInternal(const Contact2D& contact) override;

private:
    void RefreshStayParam();

    Ref<Animator> animator;
    // While a flag is false, the name after it is not read and may stay empty.
    bool hasEnterState = false;
    std::string animEnterState;
    bool hasExitState = false;
    std::string animExitState;
    bool hasStayParam = false;
    std::string animStayParam;
};

} // namespace game
