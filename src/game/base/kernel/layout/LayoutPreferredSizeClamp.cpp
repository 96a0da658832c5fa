/*
 * Reports the content's preferred size to the layout system, cut at a limit, with an optional
 * minimum. Late update compares the content's child counts with the last ones taken, and a
 * difference rebuilds the content and marks this panel for layout. Measuring, counting and
 * rebuilding share one content reference.
 */
#include "game/base/kernel/layout/LayoutPreferredSizeClamp.h"

#include "engine/ui/controls/ScrollRect.h"

namespace game {

DESCRIBE(LayoutPreferredSizeClamp) {
    OPTIONAL_FIELDS(_measuredContent);
    FIELDS(_clampWidth, _clampHeight, _maxWidth, _maxHeight, _useMinWidth, _useMinHeight, _minWidth, _minHeight);
}

LayoutSizes LayoutPreferredSizeClamp::Measure(RectAxis axis) {
    const bool isWidth = axis == AxisX;
    const bool clamps = isWidth ? _clampWidth : _clampHeight;
    // An axis that is not clamped has no upper limit. A negative maximum counts as 0, which keeps
    // the bounds of the clamps below in order.
    const float limit = clamps ? std::max(isWidth ? _maxWidth : _maxHeight, 0.0f) : INFINITY;

    LayoutSizes sizes;
    if (isWidth ? _useMinWidth : _useMinHeight) {
        // The limit wins over the minimum: with a maximum of 400, a minimum of 500 becomes 400.
        sizes.min = Clamp(isWidth ? _minWidth : _minHeight, 0, limit);
    }
    if (clamps && MeasuredContent()) {
        sizes.preferred = Clamp(Layout::PreferredSize(MeasuredContent()->GetNode(), axis), 0, limit);
    }
    return sizes;
}

void LayoutPreferredSizeClamp::ForceContentRebuild() {
    if (const Ref<RectTransform> content = MeasuredContent()) {
        // The content is rebuilt before this panel is marked, so that the next measurement starts
        // from its new layout.
        Layout::RebuildNow(content->GetNode());
    }
    MarkLayoutDirty();
}

int LayoutPreferredSizeClamp::GetActiveLayoutChildCount(const Node& source) {
    return source.Children().CountIf([](const Ref<Node>& child) {
        const Ref<LayoutElement> settings = child->GetComponent<LayoutElement>();
        return child->IsActiveInHierarchy() && !(settings && settings->IgnoresLayout());
    });
}

void LayoutPreferredSizeClamp::OnCreate() {
    GetRectTransform().sizeChanged.Add({this, [this] { MarkLayoutDirty(); }});
}

void LayoutPreferredSizeClamp::OnEnable() {
    MarkLayoutDirty();
    // A fresh baseline, so changes made while disabled do not look like new ones in the next late
    // update.
    _lastMeasuredCounts = CountChildren();
}

void LayoutPreferredSizeClamp::OnLateUpdate() {
    if (!_clampWidth && !_clampHeight) {
        return;
    }
    const std::optional<ChildCounts> before = std::exchange(_lastMeasuredCounts, CountChildren());
    // Content that has just appeared or gone only sets a new baseline, as there are no two counts
    // to compare.
    if (before && _lastMeasuredCounts && before != _lastMeasuredCounts) {
        ForceContentRebuild();
    }
}

Ref<RectTransform> LayoutPreferredSizeClamp::MeasuredContent() {
    // The scroll view is asked only while no content is set, and its answer is kept.
    if (const Ref<ScrollRect> scrollView = _measuredContent ? nullptr : GetComponent<ScrollRect>()) {
        _measuredContent = scrollView->Content();
    }
    return _measuredContent;
}

std::optional<LayoutPreferredSizeClamp::ChildCounts> LayoutPreferredSizeClamp::CountChildren() {
    const Ref<RectTransform> content = MeasuredContent();
    if (!content) {
        return std::nullopt;
    }
    // The pair catches both kinds of change: hiding a child alters only the second count, and
    // adding an inactive one only the first.
    return ChildCounts(content->GetNode().Children().Count(), GetActiveLayoutChildCount(content->GetNode()));
}

} // namespace game
