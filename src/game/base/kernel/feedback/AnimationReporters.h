#pragma once

#include "engine/animation/Animator.h"
#include "game/Game.h"

namespace game {

/// Hears from a `StateEnterReporter`.
class IAnimationEnterListener : public virtual Object {
public:
    virtual void OnAnimationEnter(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) = 0;
};

/// Hears from a `FinishReporter`.
class IAnimationFinishListener : public virtual Object {
public:
    virtual void OnAnimationFinished(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) = 0;
};

/// Reports that its state was entered: to `listener`, and to those on the animator's node or else above it.
class StateEnterReporter : public StateBehaviour {
public:
    void OnStateEnter(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) override;

    Weak<IAnimationEnterListener> listener;
};

/// Reports in the same way that its state was left.
class FinishReporter : public StateBehaviour {
public:
    void OnStateExit(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) override;

    Weak<IAnimationFinishListener> listener;
};

} // namespace game
