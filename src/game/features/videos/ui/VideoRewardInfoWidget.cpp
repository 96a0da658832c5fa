/*
 * Plays the coming and going of a gem reward notice as two timed sequences. Show switches the node
 * on and starts the "show" animation; Hide dims the icon, plays "hide" and switches the node off.
 * Both keep their sequence in one field and return it, so a caller can follow its progress.
 */
#include "game/features/videos/ui/VideoRewardInfoWidget.h"

#include "engine/animation/Animator.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/NumberExtensions.h"

namespace game {

namespace {

constexpr float SpentAlpha = 0.5f;
constexpr float FadeSeconds = 1;
constexpr float HideSeconds = 0.25f;

} // namespace

DESCRIBE(VideoRewardInfoWidget) {
    FIELDS(_gemsAmount, _gemIcon, _animator);
}

Sequence VideoRewardInfoWidget::Show(int gemsAmount) {
    // An earlier Hide that is still running would switch the node off in the middle of this
    // showing.
    _sequence.Complete();
    GetNode().SetActive(true);
    // Hide leaves the icon at SpentAlpha.
    _gemIcon->SetAlpha(1);
    _gemsAmount->SetText("+" + ToDotSeparated(gemsAmount));
    _sequence = NewSequence()
                    .SetLink(*this)
                    .AppendCallback({this, [this] { _animator->Play("show"); }})
                    .AppendInterval(SHOW_DELAY);
    return _sequence;
}

Sequence VideoRewardInfoWidget::Hide() {
    // The node goes off 1 + 1 + 0.25 = 2.25 seconds after the sequence starts.
    _sequence = NewSequence()
                    .SetLink(*this)
                    .Append(Tweens::Fade(*_gemIcon, SpentAlpha, FadeSeconds))
                    .AppendInterval(HIDE_DELAY)
                    .AppendCallback({this, [this] { _animator->Play("hide"); }})
                    .AppendInterval(HideSeconds)
                    // Under an open menu the animator stands still, and the widget would stay for good.
                    .AppendCallback({this, [this] { GetNode().SetActive(false); }});
    return _sequence;
}

Node& VideoRewardInfoWidget::GemIcon() const {
    return _gemIcon->GetNode();
}

void VideoRewardInfoWidget::InitializeInternal() {
    GetNode().SetActive(false);
}

} // namespace game
