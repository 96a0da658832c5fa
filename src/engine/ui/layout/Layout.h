#pragma once

#include "engine/ui/RectTransform.h"

namespace engine {

/// What something wants along one axis. A negative number is no opinion.
struct LayoutSizes {
    static constexpr float None = -1;

    float min = None; ///< It is never squeezed below this.
    float preferred = None;
    float flexible = None; ///< Its share of the room that is left over.
};

/// A component with an opinion on its rectangle's size. When that changes, it calls `Layout::MarkDirty`.
class ILayoutElement : public virtual Object {
public:
    static constexpr int GraphicPriority = 0;
    static constexpr int GroupPriority = 1;
    static constexpr int GivenSizePriority = 2;
    static constexpr int SettingsPriority = 3;

    /// Widths are settled before heights are asked for, so a height may depend on the rectangle's width.
    /// It is asked several times in a rebuild: keep what is costly to work out.
    virtual LayoutSizes Measure(RectAxis axis) = 0;

    /// Of several opinions on one node, the one with the highest priority counts.
    virtual int LayoutPriority() const { return GraphicPriority; }
};

/// A component that sizes its own rectangle or arranges its children.
class ILayoutController : public virtual Object {
public:
    virtual void FitSelf(RectAxis axis) {}
    virtual void ArrangeChildren(RectAxis axis) {}
};

/// Redoes the layout of what has changed, once in a frame, after the late updates.
class Layout {
public:
    /// Something that the size or arrangement of this node depends on has changed.
    static void MarkDirty(Node& node);

    /// Lays out a node and everything below it at once.
    static void RebuildNow(Node& node);

    /// Does at once all that is waiting for the end of the frame.
    static void Flush();

    /// What the components on a node want together, leaving out opinions below a priority.
    static LayoutSizes Measure(const Node& node, RectAxis axis, int leastPriority = ILayoutElement::GraphicPriority);

    /// 0 where there is no opinion.
    static float PreferredSize(const Node& node, RectAxis axis);

    /// Whether a layout group on its parent places this node.
    static bool IsArranged(const Node& node);

    /// How many rebuilds this run has done.
    static int RebuildCount();
};

/// Sizes that a node asks of its layout group, whatever is on it. Content adds it by `width`, `height` or `grow`.
class LayoutElement : public RectComponent, public ILayoutElement {
public:
    static void Describe(Type<LayoutElement>& type);

    LayoutSizes Measure(RectAxis axis) override { return _sizes[axis]; }
    int LayoutPriority() const override { return SettingsPriority; }

    float MinWidth() const { return _sizes[AxisX].min; }
    float MinHeight() const { return _sizes[AxisY].min; }
    float PreferredWidth() const { return _sizes[AxisX].preferred; }
    float PreferredHeight() const { return _sizes[AxisY].preferred; }
    float FlexibleWidth() const { return _sizes[AxisX].flexible; }
    float FlexibleHeight() const { return _sizes[AxisY].flexible; }
    void SetMinWidth(float width) { Change(_sizes[AxisX].min, width); }
    void SetMinHeight(float height) { Change(_sizes[AxisY].min, height); }
    void SetPreferredWidth(float width) { Change(_sizes[AxisX].preferred, width); }
    void SetPreferredHeight(float height) { Change(_sizes[AxisY].preferred, height); }
    void SetFlexibleWidth(float share) { Change(_sizes[AxisX].flexible, share); }
    void SetFlexibleHeight(float share) { Change(_sizes[AxisY].flexible, share); }

    /// An exact length, in a layout group or outside one.
    void SetWidth(float width) { SetLength(AxisX, width); }
    void SetHeight(float height) { SetLength(AxisY, height); }

    /// Its share of the spare room along its row or column.
    void SetGrow(float share);

    /// A node that ignores layout keeps its own anchors inside a group.
    bool IgnoresLayout() const { return _ignoresLayout; }
    void SetIgnoresLayout(bool ignores);

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    void Change(float& setting, float value);
    void SetLength(RectAxis axis, float length);

    std::array<LayoutSizes, 2> _sizes;
    bool _ignoresLayout = false;
};

} // namespace engine
