/*
 * Sizes rectangles by rules that take part in the layout. The content and aspect fitters set their
 * own rectangle in `FitSelf`, but leave it alone where a layout group arranges the node. The
 * aspect and scroll fitters also state sizes through `Measure`, for whatever lays out the node to
 * go by. Changing a setting only marks the layout dirty, so the new size shows after the next
 * rebuild, not at once.
 */
#include "engine/ui/layout/Fitters.h"

#include "engine/ui/controls/ScrollRect.h"

namespace engine {

DESCRIBE(ContentSizeFitter) {
    type.ImpliedByItsFields();
    type.Property("fit", &ContentSizeFitter::Axes, &ContentSizeFitter::SetAxes);
}

void ContentSizeFitter::SetAxes(FitAxes axes) {
    _axes = axes;
    MarkLayoutDirty();
}

bool ContentSizeFitter::Fits(RectAxis axis) const {
    // `None` equals neither of the single-axis values, so it fits no axis.
    return IsComponentEnabled() &&
           (_axes == FitAxes::Both || _axes == (axis == AxisX ? FitAxes::Width : FitAxes::Height));
}

void ContentSizeFitter::FitSelf(RectAxis axis) {
    if (Fits(axis) && !Layout::IsArranged(GetNode())) {
        GetRectTransform().Fit(axis, Layout::PreferredSize(GetNode(), axis));
    }
}

void ContentSizeFitter::OnEnable() {
    MarkLayoutDirty();
}

DESCRIBE(AspectRatioFitter) {
    type.ImpliedByItsFields();
    type.Property("aspectRatio", &AspectRatioFitter::AspectRatio, &AspectRatioFitter::SetAspectRatio);
    FIELD_AS(_mode, "aspectMode");
}

void AspectRatioFitter::SetAspectRatio(float ratio) {
    // The negated comparison also refuses NaN, for which `ratio > 0` is false.
    if (!(ratio > 0) || std::isinf(ratio)) {
        throw Error("An aspect ratio must be a positive number, not {}", ratio);
    }
    _ratio = ratio;
    MarkLayoutDirty();
}

void AspectRatioFitter::FitSelf(RectAxis axis) {
    if (Layout::IsArranged(GetNode())) {
        return;
    }
    // `axis` is not looked at, so this runs in both passes, and the pass for heights sees the
    // widths that the first has left. Where the width controls, 200 at a ratio of 2 gives a height
    // of 100.
    RectTransform& rect = GetRectTransform();
    if (_mode == AspectMode::WidthControlsHeight) {
        rect.Fit(AxisY, rect.Width() / _ratio);
    } else if (_mode == AspectMode::HeightControlsWidth) {
        rect.Fit(AxisX, rect.Height() * _ratio);
    } else {
        FitToParent();
    }
}

LayoutSizes AspectRatioFitter::Measure(RectAxis axis) {
    const Vec2 size = GetRectTransform().Size();
    // Only the length that follows from the other one is stated, with its minimum equal to its
    // preferred size; for the rest there is no opinion.
    if (axis == AxisY && _mode == AspectMode::WidthControlsHeight) {
        return {size.x / _ratio, size.x / _ratio};
    }
    if (axis == AxisX && _mode == AspectMode::HeightControlsWidth) {
        return {size.y * _ratio, size.y * _ratio};
    }
    return {};
}

void AspectRatioFitter::OnEnable() {
    MarkLayoutDirty();
}

void AspectRatioFitter::FitToParent() {
    RectTransform& rect = GetRectTransform();
    const Ref<RectTransform> parent = rect.ParentRect();
    if (!parent) {
        return;
    }
    const Vec2 room = parent->Size();
    // In a parent of 400 by 100 at a ratio of 2, the full height needs a width of 200. Fitting
    // takes the smaller width, for 200 by 100; enveloping takes the larger, for 400 by 200.
    const float fullHeightWidth = room.y * _ratio;
    const float width =
        _mode == AspectMode::FitInParent ? std::min(room.x, fullHeightWidth) : std::max(room.x, fullHeightWidth);

    // Stretched anchors make it hear of every change of the parent's size.
    rect.SetAnchors(Vec2(0), Vec2(1));
    rect.Fit(AxisX, width);
    rect.Fit(AxisY, width / _ratio);
}

DESCRIBE(ScrollHeightFitter) {
    type.ImpliedByItsFields();
    type.Property("maxHeight", &ScrollHeightFitter::MaxHeight, &ScrollHeightFitter::SetMaxHeight);
}

void ScrollHeightFitter::SetMaxHeight(float height) {
    _maxHeight = height;
    MarkLayoutDirty();
}

LayoutSizes ScrollHeightFitter::Measure(RectAxis axis) {
    // Needs a `ScrollRect` on the same node.
    const Ref<RectTransform> content = GetNode().GetComponent<ScrollRect>()->Content();
    if (axis != AxisY || !content) {
        return {};
    }
    _contentHeight = Layout::PreferredSize(content->GetNode(), AxisY);
    // Content of 500 under a limit of 300 asks for 300, as minimum and preferred size alike, and
    // for no share of spare room.
    const float height = std::min(_contentHeight, _maxHeight);
    return {height, height, 0};
}

void ScrollHeightFitter::OnLateUpdate() {
    // The scroll view's content is laid out apart from what surrounds the view.
    const Ref<RectTransform> content = GetNode().GetComponent<ScrollRect>()->Content();
    // A height other than the measured one means that the content has changed since, so the view
    // must be measured again.
    if (content && content->Height() != _contentHeight) {
        MarkLayoutDirty();
    }
}

} // namespace engine
