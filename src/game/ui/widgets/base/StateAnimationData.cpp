/*
 * Turns enumeration names into Pascal case, and passes states and triggers to an animator that is
 * looked up on first use.
 */
#include "game/ui/widgets/base/StateAnimationData.h"

#include "engine/animation/Animator.h"

namespace game {

DESCRIBE(StateAnimationDataBase) {
    OPTIONAL_FIELDS(animator, ignoreTransitions);
}

std::string StateAnimationDataBase::ToPascalCase(const std::string& valueName) {
    std::string name;
    // Only a word's first letter is raised: READY_TO_CLAIM gives ReadyToClaim, while InProgress,
    // having no underscore, gives Inprogress.
    for (const std::string& word : SplitWords(valueName, "_")) {
        name += ToUpper(word.substr(0, 1)) + ToLower(word.substr(1));
    }
    return name;
}

void StateAnimationDataBase::PlayAnimatorState(const std::string& name, float normalizedTime) {
    GetAnimator().Play(name, normalizedTime);
}

void StateAnimationDataBase::SetAnimatorTrigger(const std::string& name) {
    GetAnimator().SetTrigger(name);
}

Animator& StateAnimationDataBase::GetAnimator() {
    if (!animator) {
        animator = GetComponent<Animator>();
    }
    return *animator;
}

} // namespace game
