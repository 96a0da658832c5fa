/*
 * Replaces the caller's running selection sequence by a new one, kept in the same variable so that
 * the next call can stop it.
 */
#include "game/ui/widgets/base/SelectionAnimation.h"

#include "game/ui/animations/UIVisibilityAnimationBase.h"

namespace game {

Sequence AnimateSelection(Sequence& running, const Ref<UIVisibilityAnimationBase>& animation, bool isSelected,
                          bool instantly) {
    using Animation = UIVisibilityAnimationBase;

    running.Kill();
    running = NewSequence();
    if (!animation) {
        return running;
    }
    running.SetLink(*animation);
    // Even the instant change is a step of the sequence, not a direct call here.
    if (instantly) {
        return running.AppendCallback({animation, isSelected ? &Animation::ShowInstantly : &Animation::HideInstantly});
    }
    return running.Append(isSelected ? animation->Show() : animation->Hide());
}

} // namespace game
