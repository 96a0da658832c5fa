/*
 * Moves a node between its starting point and a point to the right with an endless tween that goes
 * back and forth.
 */
#include "game/features/minigames/pachinko/board/MoveHorizontalShuttle.h"

#include "engine/tween/Tween.h"
#include "engine/tween/Tweens.h"

namespace game {

DESCRIBE(MoveHorizontalShuttle) {
    FIELDS(movementDistance, movementTime, easeType, moveWhenCreated);
    METHODS(CallMoveHorizontally, CallStopMove);
}

void MoveHorizontalShuttle::CallMoveHorizontally() {
    CallStopMove();
    // Without this, a restart halfway would begin the tween off its starting point and shorten the
    // path.
    GetNode().SetPosition(_initialPosition);
    // One leg takes half the time: by default 1 second to x + 5 and 1 second back.
    Tweens::MoveX(GetNode(), _initialPosition.x + movementDistance, movementTime / 2)
        .SetEase(easeType)
        .SetLoops(Tween::Forever, LoopKind::Yoyo);
}

void MoveHorizontalShuttle::CallStopMove() {
    Tweens::Kill(GetNode());
}

void MoveHorizontalShuttle::OnCreate() {
    _initialPosition = GetNode().Position();
    if (moveWhenCreated) {
        CallMoveHorizontally();
    }
}

} // namespace game
