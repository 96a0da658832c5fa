#pragma once

#include "engine/ui/controls/ScrollRect.h"

namespace engine {

class RecycledScroller;

/// A cell of a recycling scroller. It shows one item after another, as they come into view.
class ScrollerCellView : public RectComponent {
public:
    int DataIndex() const { return _dataIndex; }

    /// Differs from the data index in a list that loops.
    int CellIndex() const { return _cellIndex; }

    /// In view, rather than waiting to be used again.
    bool IsInUse() const { return _isInUse; }

private:
    friend class RecycledScroller;

    Weak<ScrollerCellView> _template;
    int _dataIndex = -1;
    int _cellIndex = -1;
    bool _isInUse = false;
};

/// What a recycling scroller asks of the owner of its data.
class IScrollerDelegate : public virtual Object {
public:
    virtual int GetNumberOfCells(RecycledScroller& scroller) = 0;

    /// The cell's length in the direction of scrolling.
    virtual float GetCellViewSize(RecycledScroller& scroller, int dataIndex) = 0;

    /// Takes a cell from the scroller's `GetCellView` and fills it.
    virtual Ref<ScrollerCellView> GetCellView(RecycledScroller& scroller, int dataIndex, int cellIndex) = 0;
};

enum class CellEdge { Leading, Trailing };
enum class LoopDirection { Closest, Backward, Forward };

/// How a scroller goes to an item: the point `cellOffset` of the cell comes to the point `scrollerOffset` of the view.
struct ScrollerJump {
    float scrollerOffset = 0; ///< From 0, the start of the view, to 1, its end.
    float cellOffset = 0;
    bool usesSpacing = true; ///< Whether the gaps around the cell count as part of it.
    float seconds = 0;
    Action<> onComplete;
    LoopDirection direction = LoopDirection::Closest;
};

/// A long list in the `ScrollRect` beside it, with cells only for the items in view. Positions are units from the start
/// of the list, its top or left end. It places the cells itself, so the content needs no layout group.
class RecycledScroller : public RectComponent {
public:
    static void Describe(Type<RecycledScroller>& type);

    /// Held weakly. The list is loaded in the same frame, if nobody does so sooner.
    void SetDelegate(const Ref<IScrollerDelegate>& delegate);
    Ref<IScrollerDelegate> Delegate() const { return _delegate; }

    /// Asks for the items anew, and scrolls to a fraction of the way.
    void ReloadData(float scrollPositionFactor = 0);

    /// For the delegate: a spare cell that was made from this template, or else a new one.
    template <class Cell, Hold hold>
    Ref<Cell> GetCellView(const Reference<Cell, hold>& cellTemplate) {
        return TakeCell(*cellTemplate).template Cast<Cell>();
    }

    /// As of the last reload.
    int NumberOfCells() const { return _sizes.Count(); }
    const List<Ref<ScrollerCellView>>& ActiveCellViews() const { return _activeCells; }

    /// None for an item that is out of view.
    Ref<ScrollerCellView> GetCellViewAtDataIndex(int dataIndex) const;

    /// The first and the last cell in use. With none, the last is below the first.
    int StartCellViewIndex() const;
    int EndCellViewIndex() const;

    /// Of the first item in view, whatever is kept ready before it.
    int StartDataIndex() const { return DataIndexOf(FirstCellEndingAfter(ScrollPosition())); }

    float ScrollPosition() const;
    void SetScrollPosition(float position);

    /// The furthest position.
    float ScrollSize() const;
    float ViewSize() const;
    float GetScrollPositionForDataIndex(int dataIndex, CellEdge edge = CellEdge::Leading) const;
    void JumpToDataIndex(int dataIndex, const ScrollerJump& jump = {});

    bool IsVertical() const { return GetScrollRect().IsVertical(); }
    bool IsDragging() const { return GetScrollRect().IsDragging(); }
    bool IsTweening() const { return _jump.IsRunning(); }
    ScrollRect& GetScrollRect() const { return *GetComponent<ScrollRect>(); }

    void SetLoops(bool loops);
    float Spacing() const { return _spacing; }

    /// How far beyond each end of the view cells are kept.
    void SetLookAhead(float before, float after) { _lookAhead = {before, after}; }

    Event<ScrollerCellView&> cellViewVisibilityChanged; ///< After it came into use or went out of it.
    Event<ScrollerCellView&> cellViewWillRecycle;
    Event<float> scrolled;

private:
    void OnLateUpdate() override;

    RectAxis Axis() const { return IsVertical() ? AxisY : AxisX; }
    RectTransform& Content() const { return *GetScrollRect().Content(); }
    int CellCount() const { return (2 * _lapsEachSide + 1) * NumberOfCells(); }
    int DataIndexOf(int cellIndex) const;
    float StartOfCell(int cellIndex) const;
    float EndOfCell(int cellIndex) const;
    int FirstCellEndingAfter(float position) const;
    Vec2 ContentOffsetFor(float position) const;
    void MeasureItems();
    void SizeContent();
    void StayInMiddleLap();
    void UpdateCells();
    void KeepCells(int first, int end);
    void Show(int cellIndex, int place);
    void Recycle(int place);
    Ref<ScrollerCellView> TakeCell(ScrollerCellView& cellTemplate);
    Routine Travel(float distance, ScrollerJump jump);

    float _spacing = 0;
    Insets _padding;
    Vec2 _lookAhead{0};
    bool _loops = false;

    Weak<IScrollerDelegate> _delegate;
    List<float> _sizes;
    List<float> _starts; ///< Of each item within one lap.
    float _lapLength = 0;
    int _lapsEachSide = 0; ///< A list that loops is laid out this often before and after the lap in view.
    float _lastPosition = 0;
    bool _needsReload = false;
    bool _isUpdatingCells = false;
    List<Ref<ScrollerCellView>> _activeCells;
    List<Ref<ScrollerCellView>> _spareCells;
    RoutineHandle _jump;
};

} // namespace engine
