/*
 * Passes an animator's state events on to listeners. The listeners are gathered afresh at each
 * event and called one after another.
 */
#include "game/base/kernel/feedback/AnimationReporters.h"

namespace game {

namespace {

template <class Listener>
List<Ref<Listener>> ListenersOf(const Animator& animator, const Weak<Listener>& first) {
    List<Ref<Listener>> listeners = animator.GetNode().GetComponents<Listener>();
    if (listeners.IsEmpty()) {
        listeners = animator.GetNode().GetComponentsInParent<Listener>();
    }
    // Removing it first keeps a listener that was also found on the nodes from being told twice.
    // It is then told before the others.
    if (first) {
        listeners.Remove(first);
        listeners.Insert(0, first);
    }
    return listeners;
}

} // namespace

REGISTER(StateEnterReporter);

void StateEnterReporter::OnStateEnter(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) {
    for (const auto& each : ListenersOf(animator, listener)) {
        each->OnAnimationEnter(animator, stateInfo, layerIndex);
    }
}

REGISTER(FinishReporter);

void FinishReporter::OnStateExit(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) {
    for (const auto& each : ListenersOf(animator, listener)) {
        each->OnAnimationFinished(animator, stateInfo, layerIndex);
    }
}

} // namespace game
