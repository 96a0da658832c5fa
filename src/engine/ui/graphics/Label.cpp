/*
 * Measures a block of text for the layout and paints its letters.
 */
#include "engine/ui/graphics/Label.h"

namespace engine {

REGISTER(Label);

float Label::PreferredHeight() const {
    // Depends on the current width, so it is right only once the width is settled.
    return MeasureText(GetRectTransform().Width()).y;
}

Rect Label::TextBounds() const {
    const Rect rect = GetRectTransform().GetRect();
    const Rect bounds = Block().LayOut(rect.Size()).bounds;
    // The block's bounds count from the rectangle's lower corner, so they are moved into the
    // node's space.
    return Rect::Between(rect.Min() + bounds.Min(), rect.Min() + bounds.Max());
}

bool Label::IsClipped() const {
    return Block().LayOut(GetRectTransform().Size()).isClipped;
}

LayoutSizes Label::Measure(RectAxis axis) {
    const TextFormat& format = Block().Format();
    const float preferred = axis == AxisX ? PreferredWidth() : PreferredHeight();
    // Text that can shrink, or wrap when widths are measured, sets no minimum.
    const bool canGiveWay = format.minSize > 0 || (axis == AxisX && format.wraps);
    return {.min = canGiveWay ? LayoutSizes::None : preferred, .preferred = preferred};
}

void Label::Paint(DrawList& list, const Ink& ink) {
    DrawLetters(list, GetRectTransform().GetRect(), ink);
}

void Label::OnTextChanged() {
    if (IsActiveAndEnabled()) {
        MarkLayoutDirty();
    }
}

} // namespace engine
