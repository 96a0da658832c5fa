#pragma once

#include "engine/ui/layout/Layout.h"

namespace engine {

/// Arranges the active children of its node, and asks for the room that they need.
class LayoutGroup : public RectComponent, public ILayoutElement, public ILayoutController {
public:
    static void Describe(Type<LayoutGroup>& type);

    int LayoutPriority() const override { return GroupPriority; }

    Insets Padding() const { return _padding; }
    void SetPadding(Insets padding);

    /// Where the children go when they leave room.
    Alignment ChildAlignment() const { return _alignment; }
    void SetChildAlignment(Alignment alignment);

protected:
    explicit LayoutGroup(Alignment alignment) : _alignment(alignment) {}

    void OnEnable() override;
    void OnDisable() override;
    void OnChildrenChanged() override;

    List<Ref<RectTransform>> ArrangedChildren() const;
    float InnerLength(RectAxis axis) const;

    /// The distance from the left or top edge at which something of this length starts.
    float StartOf(RectAxis axis, float length) const;

private:
    Insets _padding;
    Alignment _alignment;
};

/// A row or a column. Each child gets the length that it prefers; spare room goes to those that grow, and a lack of
/// room squeezes all towards their minimum.
class HorizontalOrVerticalLayoutGroup : public LayoutGroup {
public:
    static void Describe(Type<HorizontalOrVerticalLayoutGroup>& type);

    LayoutSizes Measure(RectAxis axis) override;
    void ArrangeChildren(RectAxis axis) override;

    /// Turns a column into a row or back, and keeps all its other settings.
    void SetDirection(RectAxis direction);
    float Spacing() const { return _spacing; }
    void SetSpacing(float spacing);
    bool IsReversed() const { return _isReversed; }
    void SetIsReversed(bool isReversed);

protected:
    HorizontalOrVerticalLayoutGroup(RectAxis direction, Alignment alignment);

private:
    void ArrangeAlong(const List<Ref<RectTransform>>& children);
    void ArrangeAcross(const List<Ref<RectTransform>>& children, RectAxis axis);
    List<LayoutSizes> MeasureAlong(const List<Ref<RectTransform>>& children) const;
    LayoutSizes Sum(const List<LayoutSizes>& sizes) const;

    RectAxis _direction;
    float _spacing = 0;
    bool _stretchesChildren; ///< Across the direction, those without a size of their own.
    bool _sharesEqually = false;
    bool _isReversed = false;
};

/// A row, from the left.
class HorizontalLayoutGroup : public HorizontalOrVerticalLayoutGroup {
public:
    HorizontalLayoutGroup() : HorizontalOrVerticalLayoutGroup(AxisX, {{0, 0.5f}}) {}
};

/// A column, from the top.
class VerticalLayoutGroup : public HorizontalOrVerticalLayoutGroup {
public:
    VerticalLayoutGroup() : HorizontalOrVerticalLayoutGroup(AxisY, {{0.5f, 1}}) {}
};

/// Equal cells, row after row.
class GridLayoutGroup : public LayoutGroup {
public:
    static void Describe(Type<GridLayoutGroup>& type);

    GridLayoutGroup() : LayoutGroup({{0.5f, 1}}) {}

    LayoutSizes Measure(RectAxis axis) override;
    void ArrangeChildren(RectAxis axis) override;

    /// With a width of 0, the columns share the grid's width.
    Vec2 CellSize() const { return _cellSize; }
    void SetCellSize(Vec2 size);
    Vec2 Spacing() const { return _spacing; }
    void SetSpacing(Vec2 spacing);

    /// With 0 columns there are as many as the rows need, and with 0 rows too, as many as fit.
    int Columns() const { return _columns; }
    void SetColumns(int columns);
    int Rows() const { return _rows; }
    void SetRows(int rows);

private:
    int ColumnsFor(int childCount) const;
    float CellLength(RectAxis axis, int columns) const;
    float Span(RectAxis axis, int cells, float cellLength) const;

    Vec2 _cellSize{100};
    Vec2 _spacing{0};
    int _columns = 0;
    int _rows = 0;
};

} // namespace engine
