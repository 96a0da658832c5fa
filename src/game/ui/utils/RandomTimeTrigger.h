#pragma once

#include "engine/animation/Animator.h"
#include "game/Game.h"

namespace game {

/// Fires an animator's trigger once, a random time after its state was entered.
class RandomTimeTrigger : public StateBehaviour {
public:
    static void Describe(Type<RandomTimeTrigger>& type);

    void OnStateEnter(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) override;
    void OnStateUpdate(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) override;

private:
    std::string _trigger;
    float _minSeconds = 0;
    float _maxSeconds = 0;
    bool _ensureAnimationEndsBeforeTriggering = true;

    bool _hasFired = false;
    float _prevNormalizedTime = 0;
    float _elapsedTime = 0;
    float _randomTime = 0;
};

} // namespace game
