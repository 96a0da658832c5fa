/*
 * Switches a manager's figure between working and resting, and plays its collecting gesture.
 */
#include "game/features/managers/GeneratorManagerView.h"

#include "engine/animation/Animator.h"

namespace game {

namespace {

constexpr const char* WorkingState = "Idle Active";
constexpr const char* RestingState = "Idle Inactive";
constexpr const char* CollectTrigger = "Collect";

} // namespace

DESCRIBE(GeneratorManagerView) {
    type.Requires<Animator>();
}

void GeneratorManagerView::Initialize() {
    _animator = GetComponent<Animator>();
    // A reused figure may still be marked as working, and SetIsWorking(true) would then do
    // nothing.
    _active = false;
}

void GeneratorManagerView::SetIsWorking(bool isWorking) {
    if (_active == isWorking) {
        return;
    }
    // Drops a gesture still waiting to play, which could otherwise start in the new state.
    _animator->ResetTrigger(CollectTrigger);
    _animator->Play(isWorking ? WorkingState : RestingState);
    _active = isWorking;
}

void GeneratorManagerView::DoCollectAnimation() {
    _animator->SetTrigger(CollectTrigger);
}

} // namespace game
