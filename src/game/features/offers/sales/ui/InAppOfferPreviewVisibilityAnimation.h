#pragma once

#include "game/ui/animations/TweenUIAnimation.h"

namespace engine {
class RectTransform;
} // namespace engine

namespace game {

/// Unfolds a card, from just its top and bottom to the height of its parent.
class InAppOfferPreviewVisibilityAnimation : public TweenUIAnimation {
public:
    static void Describe(Type<InAppOfferPreviewVisibilityAnimation>& type);

    float HiddenSize() const;
    float FullContentHeight() const;

private:
    void AddShowSteps(const Sequence& sequence) override { AddFold(sequence, HiddenSize(), FullContentHeight()); }
    void AddHideSteps(const Sequence& sequence) override { AddFold(sequence, FullContentHeight(), HiddenSize()); }
    void AddFold(const Sequence& sequence, float from, float to);

    Ref<RectTransform> _content;
    Ref<RectTransform> _top;
    Ref<RectTransform> _bottom;
    float openDuration = 0.3f;
    Ease openEase = Ease::InOutQuad;
};

} // namespace game
