/*
 * Builds the tween sequences that pop a message box in and out by scaling its content and fading
 * its canvas group together. Hiding ends in the same scale and alpha from which showing starts.
 */
#include "game/features/tutorials/dialogs/DialogAnimation.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "game/ui/menus/Menu.h"

namespace game {

namespace {

constexpr float PopSeconds = 0.2f;
constexpr float HiddenScale = 0.5f;

} // namespace

DESCRIBE(DefaultDialogAnimation) {
    FIELDS(_content, _canvasGroup);
}

Sequence DefaultDialogAnimation::Show() {
    // Runs when the sequence starts playing, not when Show() is called, so a caller can queue the
    // sequence behind other tweens without the box changing early.
    const auto prepare = [this] {
        _content->SetActive(true);
        _content->SetLocalScale(Vec3(HiddenScale));
        _canvasGroup->SetAlpha(0);
    };
    return NewSequence()
        .SetId(UIConstants::SequenceId)
        .AppendCallback({this, prepare})
        .Append(Tweens::Scale(*_content, 1.0f, PopSeconds).SetEase(Ease::OutBack))
        .Join(Tweens::Fade(*_canvasGroup, 1, PopSeconds));
}

Sequence DefaultDialogAnimation::Hide() {
    return NewSequence()
        .SetId(UIConstants::SequenceId)
        .Append(Tweens::Scale(*_content, HiddenScale, PopSeconds).SetEase(Ease::OutBack))
        .Join(Tweens::Fade(*_canvasGroup, 0, PopSeconds))
        .AppendCallback({this, [this] { _content->SetActive(false); }});
}

} // namespace game
