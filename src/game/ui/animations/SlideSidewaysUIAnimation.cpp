/*
 * Adds a horizontal slide to the fade of the base class, both from time 0 and both for _duration.
 * With _fromX at 200 the content shows from 200 to 0 and hides towards -200; a negative value
 * mirrors this.
 */
#include "game/ui/animations/SlideSidewaysUIAnimation.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/RectTransform.h"

namespace game {

DESCRIBE(SlideSidewaysUIAnimation) {
    FIELDS(_fromX);
}

void SlideSidewaysUIAnimation::AddShowSteps(const Sequence& sequence) {
    RectTransform& rect = *_content->GetComponent<RectTransform>();
    const auto place = [&rect](float x) { rect.SetAnchoredPosition({x, rect.AnchoredPosition().y}); };
    FadeUIAnimation::AddShowSteps(sequence);
    // The start is given outright, so a show begins at _fromX even though the last hide left the
    // content on the other side.
    sequence.Insert(0, Tweens::Between(rect, _fromX, 0.0f, _duration, place).SetEase(Ease::OutCubic));
}

void SlideSidewaysUIAnimation::AddHideSteps(const Sequence& sequence) {
    FadeUIAnimation::AddHideSteps(sequence);
    sequence.Insert(0, Tweens::AnchoredMoveX(*_content->GetComponent<RectTransform>(), -_fromX, _duration));
}

} // namespace game
