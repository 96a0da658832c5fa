#pragma once

#include "game/features/minigames/pachinko/board/PachinkoBallCollisionDetector.h"

namespace engine {
class WorldLabel;
}

namespace game {

class PachinkoUISystem;

/// An obstacle that gives points to the ball that hits it.
class PachinkoPointsOnHit : public PachinkoBallCollisionDetector {
public:
    static void Describe(Type<PachinkoPointsOnHit>& type);

protected:
    void OnCreate() override;
    void HandleEnterInternal(const Contact2D& contact) override;

private:
    Inject<PachinkoUISystem> _uiSystem;
    Ref<WorldLabel> pointsLabel;
    int points = 1;
};

} // namespace game
