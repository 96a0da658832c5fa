/*
 * Animates a set of strips whose bodies change length while their optional end caps slide along.
 * BackgroundStrips finds the strips under its container, measures and colours them in Initialize,
 * and later resizes them as one. Initialize must come first: before it the strip list is empty,
 * and a strip's original size, which fixes the side that does not grow, is zero.
 */
#include "game/ui/widgets/decorations/BackgroundStrips.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/graphics/Image.h"

namespace game {

REGISTER(HorizontalStrip);

DESCRIBE(Strip) {
    FIELDS(_body);
    OPTIONAL_FIELDS(_end);
}

void Strip::Initialize() {
    _originalSize = GetComponent<RectTransform>()->Size();
    _endHeight = _end ? _end->GetRectTransform().Height() : 0;
}

void Strip::SetColor(Color color) {
    _color = color;
    _body->SetColor(color);
    if (_end) {
        _end->SetColor(color);
    }
}

Sequence Strip::Expand(float size, float duration) {
    // A cap 30 high ends at an anchored y of -30, and Shrink brings it back to 0.
    return Resize(size, -_endHeight, duration, Ease::OutBack);
}

Sequence Strip::Shrink(float size, float duration) {
    return Resize(size, 0, duration, Ease::OutQuad);
}

Sequence Strip::Resize(float size, float endOffset, float duration, Ease ease) {
    const Sequence sequence = NewSequence();
    sequence.Append(Tweens::SizeDelta(*GetComponent<RectTransform>(), BodySizeFor(size), duration).SetEase(ease));
    // Join runs the cap's move alongside the resize. The given ease applies to the body only.
    return _end ? sequence.Join(Tweens::AnchoredMove(_end->GetRectTransform(), {0, endOffset}, duration)) : sequence;
}

DESCRIBE(BackgroundStrips) {
    FIELDS(_headerStripsContainer, evenColor, oddColor);
}

void BackgroundStrips::Initialize() {
    _strips = _headerStripsContainer->GetComponentsInChildren<Strip>(Inactive::Include);
    for (const Ref<Strip>& strip : _strips) {
        strip->Initialize();
    }
    Recolor();
}

void BackgroundStrips::SetColors(Color even, Color odd) {
    evenColor = even;
    oddColor = odd;
    Recolor();
}

Sequence BackgroundStrips::Expand(float height, float duration) {
    Recolor();
    const Sequence sequence = NewSequence();
    for (const Ref<Strip>& strip : _strips) {
        // Inserting at time 0 starts the strips together; appending would run them one after
        // another.
        sequence.Insert(0, strip->Expand(height, duration));
    }
    return sequence;
}

Sequence BackgroundStrips::Shrink(float height, float duration) {
    Recolor();
    const Sequence sequence = NewSequence();
    for (const Ref<Strip>& strip : _strips) {
        sequence.Insert(0, strip->Shrink(height, duration));
    }
    return sequence;
}

void BackgroundStrips::Recolor() {
    for (int index = 0; index < _strips.Count(); ++index) {
        _strips[index]->SetColor(index % 2 == 0 ? evenColor : oddColor);
    }
}

} // namespace game
