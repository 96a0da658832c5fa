/*
 * Shows and hides by starting a named animator state and then waiting for the length of a
 * separately assigned clip. The animator is not asked whether it is done, so each clip has to
 * belong to the state of its direction.
 */
#include "game/ui/animations/CinematicUIAnimation.h"

#include "engine/animation/AnimationClip.h"
#include "engine/animation/Animator.h"

namespace game {

DESCRIBE(CinematicUIAnimation) {
    FIELDS(_showAnimationClip, _hideAnimationClip, _showState, _hideState, _idleState, _hiddenState);
    OPTIONAL_FIELDS(_animator);
}

Sequence CinematicUIAnimation::PlayFor(const std::string& state, float seconds) {
    // The state is copied into the callback, which runs when the sequence plays. Without an
    // animator the sequence still lasts its interval.
    const auto play = [this, state] {
        if (_animator) {
            _animator->GetNode().SetActive(true);
            _animator->Play(state);
        }
    };
    return NewSequence().SetLink(*this).AppendCallback({this, play}).AppendInterval(seconds);
}

void CinematicUIAnimation::ShowInstantly() {
    if (_animator) {
        _animator->Play(_idleState);
    }
}

void CinematicUIAnimation::HideInstantly() {
    if (_animator) {
        _animator->Play(_hiddenState);
    }
}

float CinematicUIAnimation::LengthShowAnimation() {
    return _showAnimationClip->Length();
}

float CinematicUIAnimation::LengthHideAnimation() {
    return _hideAnimationClip->Length();
}

} // namespace game
