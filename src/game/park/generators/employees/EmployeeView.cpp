/*
 * Keeps a worker's animator in step with the cabin's run and varies the animation at random
 * intervals while the run lasts. StartWork draws the first interval, Tick counts it down and draws
 * the next ones, and StopWork halts the countdown. The animator is looked up anew for each use; if
 * the view, the spot or the animator is missing, the timer and the working flag carry on without
 * it.
 */
#include "game/park/generators/employees/EmployeeView.h"

#include "engine/animation/Animator.h"
#include "game/park/generators/views/GeneratorViewBase.h"

namespace game {

namespace {

// Until the work is varied, in seconds.
constexpr float ShortestFirstBreak = 0.2f;
constexpr float LongestFirstBreak = 2;
constexpr float ShortestBreak = 1;
constexpr float LongestBreak = 3;

Ref<Animator> FindAnimator(const Ref<GeneratorViewBase>& generatorView, int index) {
    const Ref<Node> spot = generatorView ? generatorView->GetEmployeeSceneObject(index) : nullptr;
    return spot ? spot->GetComponent<Animator>() : nullptr;
}

} // namespace

EmployeeView::EmployeeView(const Ref<GeneratorViewBase>& generatorView, int index)
    : _generatorView(generatorView), _index(index) {}

void EmployeeView::StartWork() {
    SetIsWorking(true);
    _timerBreakAnimation = Random::Range(ShortestFirstBreak, LongestFirstBreak);
}

void EmployeeView::StopWork() {
    SetIsWorking(false);
}

void EmployeeView::Tick(float deltaTime) {
    if (!_working) {
        return;
    }
    _timerBreakAnimation -= deltaTime;
    // The first variation comes 0.2 to 2 seconds into the work, and later ones 1 to 3 seconds
    // apart, each on the first tick that takes the timer below 0.
    if (_timerBreakAnimation >= 0) {
        return;
    }
    if (const Ref<Animator> animator = FindAnimator(_generatorView, _index)) {
        animator->SetTrigger("work_variation");
    }
    _timerBreakAnimation = Random::Range(ShortestBreak, LongestBreak);
}

void EmployeeView::SetIsWorking(bool isWorking) {
    _working = isWorking;
    if (const Ref<Animator> animator = FindAnimator(_generatorView, _index)) {
        animator->SetBool("working", isWorking);
    }
}

} // namespace game
