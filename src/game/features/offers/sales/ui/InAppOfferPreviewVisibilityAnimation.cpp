/*
 * Animates a card's height between its folded and full size. Showing and hiding both go through
 * AddFold, with the two heights swapped.
 */
#include "game/features/offers/sales/ui/InAppOfferPreviewVisibilityAnimation.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/RectTransform.h"

namespace game {

DESCRIBE(InAppOfferPreviewVisibilityAnimation) {
    FIELDS(_content, _top, _bottom, openDuration, openEase);
}

float InAppOfferPreviewVisibilityAnimation::HiddenSize() const {
    return _top->Height() + _bottom->Height();
}

float InAppOfferPreviewVisibilityAnimation::FullContentHeight() const {
    return _content->GetNode().Parent()->GetComponent<RectTransform>()->Height();
}

void InAppOfferPreviewVisibilityAnimation::AddFold(const Sequence& sequence, float from, float to) {
    const auto setHeight = [this](float height) { _content->SetSize(AxisY, height); };
    // Set at once, as the tween only takes over when the sequence reaches it; until then the card
    // would keep its old height.
    setHeight(from);
    sequence.Append(Tweens::Between(*this, from, to, openDuration, setHeight).SetEase(openEase));
}

} // namespace game
