/*
 * Measures and places the children of rows, columns and grids, one axis at a time. Measure reports
 * what the children need plus padding, and ArrangeChildren later divides the room that the
 * rectangle really got; both start from the same list of arranged children, so they agree on who
 * counts. Rows and columns share out room along their direction and treat each child alone across
 * it, while a grid first settles its number of columns. That number can depend on the width, so
 * widths must be final before heights are measured. Setters only store a value and mark the layout
 * dirty.
 */
#include "engine/ui/layout/LayoutGroup.h"

namespace engine {

namespace {

/// Keeps rounding from costing a grid a column that just fits.
constexpr float FitTolerance = 0.01f;

// A part-filled last row or column counts as a whole one: 7 cells by 3 give (7 + 2) / 3 = 3. The
// divisor must be above 0, and a count of 0 gives 0.
int DivideRoundingUp(int count, int divisor) {
    return (count + divisor - 1) / divisor;
}

} // namespace

DESCRIBE(LayoutGroup) {
    type.Property("padding", &LayoutGroup::Padding, &LayoutGroup::SetPadding);
    type.Property("align", &LayoutGroup::ChildAlignment, &LayoutGroup::SetChildAlignment);
}

void LayoutGroup::SetPadding(Insets padding) {
    _padding = padding;
    MarkLayoutDirty();
}

void LayoutGroup::SetChildAlignment(Alignment alignment) {
    _alignment = alignment;
    MarkLayoutDirty();
}

void LayoutGroup::OnEnable() {
    MarkLayoutDirty();
}

void LayoutGroup::OnDisable() {
    MarkLayoutDirty();
}

void LayoutGroup::OnChildrenChanged() {
    MarkLayoutDirty();
}

// Measuring and arranging both use this list, so a child left out here takes neither room nor a
// gap. The order is that of the node's children.
List<Ref<RectTransform>> LayoutGroup::ArrangedChildren() const {
    List<Ref<RectTransform>> children;
    for (const Ref<Node>& child : GetNode().Children()) {
        const Ref<RectTransform> rect = child->IsActiveSelf() ? child->GetComponent<RectTransform>() : nullptr;
        if (rect && Layout::IsArranged(*child)) {
            children.Add(rect);
        }
    }
    return children;
}

// Padding larger than the rectangle leaves 0, not a negative length.
float LayoutGroup::InnerLength(RectAxis axis) const {
    return std::max(GetRectTransform().Size()[axis] - _padding.Total()[axis], 0.0f);
}

float LayoutGroup::StartOf(RectAxis axis, float length) const {
    // Spare is negative when the content is longer than the room, and the overhang then follows
    // the alignment too: centred content that is 20 too long starts 10 before the padding's edge.
    const float spare = InnerLength(axis) - length;
    // Alignment points count y upwards while the result counts from the top, hence 1 - y: with y =
    // 1 the content starts right at the top padding.
    return axis == AxisX ? _padding.left + spare * _alignment.point.x : _padding.top + spare * (1 - _alignment.point.y);
}

DESCRIBE(HorizontalOrVerticalLayoutGroup) {
    using Line = HorizontalOrVerticalLayoutGroup;
    type.Property("spacing", &Line::Spacing, &Line::SetSpacing);
    type.Property("reverse", &Line::IsReversed, &Line::SetIsReversed);
    FIELD_AS(_stretchesChildren, "stretchChildren");
    FIELD_AS(_sharesEqually, "equalSizes");
}
REGISTER(HorizontalLayoutGroup);
REGISTER(VerticalLayoutGroup);

// Columns stretch their children across by default and rows do not. SetDirection leaves this
// choice as it is, so a column turned into a row goes on stretching.
HorizontalOrVerticalLayoutGroup::HorizontalOrVerticalLayoutGroup(RectAxis direction, Alignment alignment)
    : LayoutGroup(alignment), _direction(direction), _stretchesChildren(direction == AxisY) {}

LayoutSizes HorizontalOrVerticalLayoutGroup::Measure(RectAxis axis) {
    const List<Ref<RectTransform>> children = ArrangedChildren();
    LayoutSizes inner{0, 0};
    if (axis == _direction) {
        inner = Sum(MeasureAlong(children));
    } else {
        // Across the direction the neediest child decides. Starting from 0 also swallows the
        // negative numbers of children without an opinion.
        for (const Ref<RectTransform>& child : children) {
            const LayoutSizes sizes = Layout::Measure(child->GetNode(), axis);
            inner.min = std::max(inner.min, sizes.min);
            inner.preferred = std::max(inner.preferred, sizes.preferred);
        }
    }
    const float padding = Padding().Total()[axis];
    // The flexible size stays None, so a group does not ask to grow on its own account, even if
    // its children do.
    return {inner.min + padding, inner.preferred + padding};
}

void HorizontalOrVerticalLayoutGroup::ArrangeChildren(RectAxis axis) {
    List<Ref<RectTransform>> children = ArrangedChildren();
    // Reversing comes before measuring, so that sizes and children keep matching indexes in
    // ArrangeAlong.
    if (_isReversed) {
        children.Reverse();
    }
    if (axis == _direction) {
        ArrangeAlong(children);
    } else {
        ArrangeAcross(children, axis);
    }
}

void HorizontalOrVerticalLayoutGroup::SetDirection(RectAxis direction) {
    _direction = direction;
    MarkLayoutDirty();
}

void HorizontalOrVerticalLayoutGroup::SetSpacing(float spacing) {
    _spacing = spacing;
    MarkLayoutDirty();
}

void HorizontalOrVerticalLayoutGroup::SetIsReversed(bool isReversed) {
    _isReversed = isReversed;
    MarkLayoutDirty();
}

void HorizontalOrVerticalLayoutGroup::ArrangeAlong(const List<Ref<RectTransform>>& children) {
    const List<LayoutSizes> sizes = MeasureAlong(children);
    const LayoutSizes total = Sum(sizes);
    const float room = InnerLength(_direction);
    // The totals already contain the gaps, so spare is what the children themselves may still
    // take. With 90 spare and shares of 1 and 2, they get 30 and 60 more.
    const float spare = std::max(room - total.preferred, 0.0f);
    const float sparePerShare = total.flexible > 0 ? spare / total.flexible : 0;

    // A lack of room is taken first from those that would have grown, and then from all that can give way.
    float growersSlack = 0;
    for (const LayoutSizes& size : sizes) {
        growersSlack += size.flexible > 0 ? size.preferred - size.min : 0;
    }
    // Take one child with a minimum and preference of 20 and 100, and a grower with 50 and 100, in
    // a room of 160 without spacing. The grower's slack is 50, so its ease is (160 - 150) / 50 =
    // 0.2 and it gets 60, while the other keeps its 100.
    const float growersEase = InverseLerp(total.preferred - growersSlack, total.preferred, room);
    const float othersEase =
        room >= total.preferred - growersSlack ? 1 : InverseLerp(total.min, total.preferred - growersSlack, room);

    // With growers the line fills the room, so alignment has nothing to shift. Without them it
    // stops at the preferred length, and alignment places it: 200 centred in 300 starts at 50. It
    // is never shorter than the minimum, even if that overflows.
    const float used = total.flexible > 0 ? std::max(room, total.min) : Clamp(room, total.min, total.preferred);
    float start = StartOf(_direction, used);
    for (int index = 0; index < children.Count(); ++index) {
        const LayoutSizes& size = sizes[index];
        const float ease = size.flexible > 0 ? growersEase : othersEase;
        const float length = std::lerp(size.min, size.preferred, ease) + size.flexible * sparePerShare;
        children[index]->Arrange(_direction, start, length);
        start += length + _spacing;
    }
}

void HorizontalOrVerticalLayoutGroup::ArrangeAcross(const List<Ref<RectTransform>>& children, RectAxis axis) {
    const float room = InnerLength(axis);
    for (const Ref<RectTransform>& child : children) {
        const LayoutSizes sizes = Layout::Measure(child->GetNode(), axis);
        // Leaving out the lower priorities ignores what graphics and nested groups would like, so
        // only a size that was expressly given can keep a child from being stretched.
        const float ownLength = Layout::Measure(child->GetNode(), axis, GivenSizePriority).preferred;
        const Ref<LayoutElement> settings = child->GetComponent<LayoutElement>();
        // A given length that equals the LayoutElement's minimum counts as a floor and not as a
        // fixed size, so such a child still stretches.
        const bool isOnlyMinimum = settings && settings->Measure(axis).min == ownLength;
        const bool hasOwnLength = ownLength >= 0 && !isOnlyMinimum;
        const bool fills = sizes.preferred < 0 || (_stretchesChildren && !hasOwnLength);
        // The minimum is applied last and wins over the room, so a child may stick out of the
        // group.
        const float length = std::max(fills ? room : std::min(sizes.preferred, room), sizes.min);
        child->Arrange(axis, StartOf(axis, length), length);
    }
}

List<LayoutSizes> HorizontalOrVerticalLayoutGroup::MeasureAlong(const List<Ref<RectTransform>>& children) const {
    List<LayoutSizes> measured;
    // For equal sizes each child gets the largest preference, a minimum of 0 and one share.
    // Preferences of 10, 20 and 60 become 60 each, and in a room of 90 without spacing all shrink
    // to 30.
    LayoutSizes largest{.min = 0, .preferred = 0, .flexible = 1};
    for (const Ref<RectTransform>& child : children) {
        const LayoutSizes sizes = Layout::Measure(child->GetNode(), _direction);
        measured.Add({std::max(sizes.min, 0.0f), std::max(sizes.preferred, 0.0f), std::max(sizes.flexible, 0.0f)});
        largest.preferred = std::max(largest.preferred, sizes.preferred);
    }
    return _sharesEqually ? measured.Select([&](const LayoutSizes&) { return largest; }) : measured;
}

LayoutSizes HorizontalOrVerticalLayoutGroup::Sum(const List<LayoutSizes>& sizes) const {
    // Gaps lie only between children: three children with a spacing of 10 have 20, and one child
    // or none has 0.
    const float gaps = _spacing * std::max(sizes.Count() - 1, 0);
    LayoutSizes total{gaps, gaps, 0};
    for (const LayoutSizes& size : sizes) {
        total.min += size.min;
        total.preferred += size.preferred;
        total.flexible += size.flexible;
    }
    return total;
}

DESCRIBE(GridLayoutGroup) {
    type.Property("cellSize", &GridLayoutGroup::CellSize, &GridLayoutGroup::SetCellSize);
    type.Property("spacing", &GridLayoutGroup::Spacing, &GridLayoutGroup::SetSpacing);
    type.Property("columns", &GridLayoutGroup::Columns, &GridLayoutGroup::SetColumns);
    type.Property("rows", &GridLayoutGroup::Rows, &GridLayoutGroup::SetRows);
}

LayoutSizes GridLayoutGroup::Measure(RectAxis axis) {
    const int count = ArrangedChildren().Count();
    const float padding = Padding().Total()[axis];
    // Capping at the child count keeps a grid set to 5 columns from asking for more than 2 when it
    // has 2 children.
    const auto spanOf = [&](int cells) { return Span(axis, std::min(cells, count), _cellSize[axis]) + padding; };
    // The number of columns would depend on the width that is being asked for here, so the grid
    // gives a range instead: at least one column, at best all cells in one row.
    if (axis == AxisX && _columns <= 0 && _rows <= 0) {
        return {spanOf(1), spanOf(count)};
    }
    const int columns = ColumnsFor(count);
    const float length = spanOf(axis == AxisX ? columns : DivideRoundingUp(count, columns));
    return {length, length};
}

void GridLayoutGroup::ArrangeChildren(RectAxis axis) {
    const List<Ref<RectTransform>> children = ArrangedChildren();
    const int columns = ColumnsFor(children.Count());
    const bool sharesWidth = _cellSize.x <= 0;
    // Columns that share the width keep their places even when empty. Fixed cells count only the
    // filled columns, so that a short row is aligned by what it really holds.
    const int usedColumns = sharesWidth ? columns : std::min(columns, children.Count());
    const int cells = axis == AxisX ? usedColumns : DivideRoundingUp(children.Count(), columns);
    const float length = CellLength(axis, columns);
    const float start = StartOf(axis, Span(axis, cells, length));
    for (int index = 0; index < children.Count(); ++index) {
        // Cells fill row by row: with 3 columns, index 4 goes to column 1 and row 1, both counted
        // from 0.
        const int cell = axis == AxisX ? index % columns : index / columns;
        children[index]->Arrange(axis, start + cell * (length + _spacing[axis]), length);
    }
}

void GridLayoutGroup::SetCellSize(Vec2 size) {
    _cellSize = size;
    MarkLayoutDirty();
}

void GridLayoutGroup::SetSpacing(Vec2 spacing) {
    _spacing = spacing;
    MarkLayoutDirty();
}

void GridLayoutGroup::SetColumns(int columns) {
    _columns = columns;
    MarkLayoutDirty();
}

void GridLayoutGroup::SetRows(int rows) {
    _rows = rows;
    MarkLayoutDirty();
}

int GridLayoutGroup::ColumnsFor(int childCount) const {
    if (_columns > 0) {
        return _columns;
    }
    if (_rows > 0 || _cellSize.x <= 0) {
        // Five children in 2 rows need 3 columns. With neither rows nor a cell width set, a single
        // row holds all, and the outer max keeps an empty grid from dividing by 0 later.
        return std::max(DivideRoundingUp(childCount, std::max(_rows, 1)), 1);
    }
    // Adding one spacing to the width makes up for the last column having no gap after it: cells
    // of 100 with gaps of 10 in a width of 320 give 330 / 110 = 3.
    return std::max(FloorToInt((InnerLength(AxisX) + _spacing.x + FitTolerance) / (_cellSize.x + _spacing.x)), 1);
}

float GridLayoutGroup::CellLength(RectAxis axis, int columns) const {
    if (axis == AxisY || _cellSize.x > 0) {
        return _cellSize[axis];
    }
    // A cell length of 0 makes Span return the gaps alone. With a width of 320, 3 columns and gaps
    // of 10, each cell gets (320 - 20) / 3 = 100.
    return (InnerLength(AxisX) - Span(AxisX, columns, 0)) / columns;
}

float GridLayoutGroup::Span(RectAxis axis, int cells, float cellLength) const {
    return cells * cellLength + std::max(cells - 1, 0) * _spacing[axis];
}

} // namespace engine
