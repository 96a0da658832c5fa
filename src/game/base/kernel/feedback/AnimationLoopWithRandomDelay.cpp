/*
 * Restarts an animation again and again with a random pause after each run, for as long as the
 * animation exists. `Initialize` takes effect once and reads the length that the loop waits for,
 * so it has to come before `ActivateLoop`.
 */
#include "game/base/kernel/feedback/AnimationLoopWithRandomDelay.h"

#include "engine/animation/AnimationClip.h"

namespace game {

DESCRIBE(AnimationLoopWithRandomDelay) {
    FIELDS(_animation, _minTimeDelay, _maxTimeDelay, _activationAutomatically);
}

void AnimationLoopWithRandomDelay::Initialize() {
    if (std::exchange(_isInitialized, true)) {
        return;
    }
    _animationDuration = _animation->Clip()->Length();
    if (_activationAutomatically) {
        ActivateLoop();
    }
}

void AnimationLoopWithRandomDelay::ActivateLoop() {
    // Without this, a second call would leave two routines restarting the same animation.
    StopLoop();
    _loop = StartRoutine(Loop());
}

Routine AnimationLoopWithRandomDelay::Loop() {
    while (_animation) {
        _animation->Play();
        // A 2 second clip and a drawn delay of 3 put 5 seconds between starts.
        co_await Seconds(_animationDuration + Random::Range(_minTimeDelay, _maxTimeDelay));
    }
}

} // namespace game
