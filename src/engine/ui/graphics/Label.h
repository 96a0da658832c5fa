#pragma once

#include "engine/render/text/Lettering.h"
#include "engine/ui/Graphic.h"
#include "engine/ui/layout/Layout.h"

namespace engine {

/// A text in a menu: see `Lettering` for `SetText` and `SetKey`. It asks its layout for the room that the text needs.
class Label : public Graphic, public Lettering, public ILayoutElement {
public:
    Label() { SetIsRaycastTarget(false); }

    /// The width of the unwrapped text, and its height at the rectangle's width.
    float PreferredWidth() const { return MeasureText().x; }
    float PreferredHeight() const;

    /// What the letters cover, in the node's space.
    Rect TextBounds() const;

    /// The text leaves the rectangle even at its smallest size, or a word had to be split.
    bool IsClipped() const;

    LayoutSizes Measure(RectAxis axis) override;
    void Paint(DrawList& list, const Ink& ink) override;

protected:
    void OnEnable() override { MarkLayoutDirty(); }
    void OnTextChanged() override;
};

} // namespace engine
