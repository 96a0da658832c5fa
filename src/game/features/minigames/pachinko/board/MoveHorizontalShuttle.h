#pragma once

#include "engine/tween/Ease.h"
#include "game/Game.h"

namespace game {

/// Slides an obstacle to the right and back, for ever.
class MoveHorizontalShuttle : public Component {
public:
    static void Describe(Type<MoveHorizontalShuttle>& type);

    void CallMoveHorizontally();
    void CallStopMove();

protected:
    void OnCreate() override;

private:
    float movementDistance = 5;
    float movementTime = 2; ///< There and back.
    Ease easeType = Ease::InOutSine;
    bool moveWhenCreated = true;
    Vec3 _initialPosition{};
};

} // namespace game
