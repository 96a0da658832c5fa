/*
 * On entering the state, draws a random delay; updates then add up time until it has passed, and
 * set the trigger once per entry. If asked to, it also waits for the animation's loop to end.
 */
#include "game/ui/utils/RandomTimeTrigger.h"

namespace game {

DESCRIBE(RandomTimeTrigger) {
    FIELDS(_trigger, _minSeconds, _maxSeconds, _ensureAnimationEndsBeforeTriggering);
}

void RandomTimeTrigger::OnStateEnter(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) {
    _prevNormalizedTime = Repeat(stateInfo.normalizedTime, 1);
    _hasFired = false;
    _elapsedTime = 0;
    _randomTime = Random::Range(_minSeconds, _maxSeconds);
}

void RandomTimeTrigger::OnStateUpdate(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) {
    if (_hasFired) {
        return;
    }
    _elapsedTime += Time::DeltaTime();
    const float normalizedTime = Repeat(stateInfo.normalizedTime, 1);
    // The wrapped time falls only when a new loop begins, as from 0.95 to 0.05.
    const bool hasLoopEnded = normalizedTime < _prevNormalizedTime;
    _prevNormalizedTime = normalizedTime;
    if (_elapsedTime >= _randomTime && (hasLoopEnded || !_ensureAnimationEndsBeforeTriggering)) {
        animator.SetTrigger(_trigger);
        _hasFired = true;
    }
}

} // namespace game
