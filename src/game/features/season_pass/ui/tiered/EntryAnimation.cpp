/*
 * Plays a one-time entrance over the owner's usual show sequence. While it is due, AddTo hides the
 * content at once and schedules its Show after the delay. Retire ends this for good: std::exchange
 * lets only its first call show the content instantly and disable the Animator.
 */
#include "game/features/season_pass/ui/tiered/EntryAnimation.h"

#include "engine/animation/Animator.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"

namespace game {

DESCRIBE(EntryAnimation) {
    FIELDS(_animation, _delay);
}

Sequence EntryAnimation::AddTo(const Sequence& show) {
    if (!IsDue()) {
        return show;
    }
    _animation->HideInstantly();
    return show.InsertCallback(_delay, {this, [this] { _animation->Show(); }});
}

void EntryAnimation::Retire() {
    if (std::exchange(_menuShownInThisSession, true)) {
        return;
    }
    _animation->ShowInstantly();
    if (const Ref<Animator> animator = _animation->GetNode().GetComponent<Animator>()) {
        animator->SetComponentEnabled(false);
    }
}

void EntryAnimation::InitializeInternal() {
    _animation->Initialize();
}

void EntryAnimation::DisposeInternal() {
    _animation->Dispose();
}

} // namespace game
