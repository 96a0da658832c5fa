/*
 * Lays out a long list by arithmetic and keeps cells only for the items in or near the view. A
 * reload measures the items through the delegate and sizes the content; after that, late updates
 * and SetScrollPosition work out which range of cells is needed, recycle those outside it and ask
 * the delegate for the new ones. A cell index counts across all laps of a looping list, a data
 * index within one lap. SetDelegate and SetLoops only request the reload, which the next late
 * update or jump carries out.
 */
#include "engine/ui/controls/RecycledScroller.h"

#include "engine/core/Log.h"
#include "engine/core/Time.h"
#include "engine/ui/layout/Layout.h"

namespace engine {

namespace {

/// Bounds the number of laps of a loop whose items have next to no size.
constexpr int MostLapsEachSide = 100;

// Starts and ends at zero speed: a progress of 0.25 gives about 0.16, and 0.5 gives 0.5.
float EaseInOut(float progress) {
    return progress * progress * (3 - 2 * progress);
}

} // namespace

REGISTER(ScrollerCellView);

DESCRIBE(RecycledScroller) {
    type.Requires<ScrollRect>();
    FIELD_AS(_spacing, "cellSpacing");
    FIELD_AS(_padding, "cellPadding");
    FIELD_AS(_lookAhead, "lookAhead");
    FIELD_AS(_loops, "loop");
}

void RecycledScroller::SetDelegate(const Ref<IScrollerDelegate>& delegate) {
    _delegate = delegate;
    _needsReload = true;
}

void RecycledScroller::ReloadData(float scrollPositionFactor) {
    // Cleared before the delegate is asked, so a reload requested meanwhile is still carried out
    // later.
    _needsReload = false;
    _jump.Stop();
    while (!_activeCells.IsEmpty()) {
        Recycle(_activeCells.Count() - 1);
    }
    // MeasureItems reads the size of the view, so pending layout has to be settled first.
    Layout::Flush();
    MeasureItems();
    SizeContent();
    GetScrollRect().StopMovement();
    const float factor = Clamp01(scrollPositionFactor);
    // A looping list starts in its middle lap. With 2 laps of 1000 units on each side, a factor of
    // 0.5 gives position 2500.
    SetScrollPosition(_lapsEachSide > 0 ? (_lapsEachSide + factor) * _lapLength : factor * ScrollSize());
}

Ref<ScrollerCellView> RecycledScroller::GetCellViewAtDataIndex(int dataIndex) const {
    return _activeCells.FindOrDefault([&](const Ref<ScrollerCellView>& cell) { return cell->_dataIndex == dataIndex; });
}

int RecycledScroller::StartCellViewIndex() const {
    return _activeCells.IsEmpty() ? 0 : _activeCells.First()->_cellIndex;
}

int RecycledScroller::EndCellViewIndex() const {
    return StartCellViewIndex() + _activeCells.Count() - 1;
}

float RecycledScroller::ScrollPosition() const {
    // Undoes ContentOffsetFor: content moved up by 300, or left by 300 in a horizontal list, gives
    // position 300.
    return glm::dot(Content().AnchoredPosition(), ContentOffsetFor(1));
}

void RecycledScroller::SetScrollPosition(float position) {
    if (!std::isfinite(position)) {
        return;
    }
    // ShiftContent also moves the starting point of a drag, so a drag in progress goes on from the
    // new place instead of snapping back.
    GetScrollRect().ShiftContent(ContentOffsetFor(Clamp(position, 0, ScrollSize()) - ScrollPosition()));
    StayInMiddleLap();
    UpdateCells();
}

float RecycledScroller::ScrollSize() const {
    return std::max(Content().Size()[Axis()] - ViewSize(), 0.0f);
}

float RecycledScroller::ViewSize() const {
    return GetScrollRect().Viewport().Size()[Axis()];
}

float RecycledScroller::GetScrollPositionForDataIndex(int dataIndex, CellEdge edge) const {
    if (_sizes.IsEmpty()) {
        return 0;
    }
    // In a looping list this is the item's cell in the middle lap. An index outside the data is
    // taken as the first or last item.
    const int cellIndex = _lapsEachSide * NumberOfCells() + Clamp(dataIndex, 0, NumberOfCells() - 1);
    return edge == CellEdge::Leading ? StartOfCell(cellIndex) : EndOfCell(cellIndex);
}

void RecycledScroller::JumpToDataIndex(int dataIndex, const ScrollerJump& jump) {
    if (_needsReload) {
        ReloadData();
    }
    _jump.Stop();
    GetScrollRect().StopMovement();

    const float gap = jump.usesSpacing ? _spacing : 0;
    // A cell from 200 to 300 with a gap of 10 counts as 190 to 310. A cellOffset of 0.5 picks 250,
    // and a scrollerOffset of 0.5 in a view of 400 makes the target 50.
    const float cellPoint =
        std::lerp(GetScrollPositionForDataIndex(dataIndex, CellEdge::Leading) - gap,
                  GetScrollPositionForDataIndex(dataIndex, CellEdge::Trailing) + gap, jump.cellOffset);
    const float target = cellPoint - jump.scrollerOffset * ViewSize();
    float distance = Clamp(target, 0, ScrollSize()) - ScrollPosition();
    if (_lapsEachSide > 0) {
        // First taken as the way forward, less than one lap. With laps of 1000, going from 2100 to
        // 2900 is 800 forward; Closest turns that into 200 back, because 800 is more than half a
        // lap.
        distance = Repeat(target - ScrollPosition(), _lapLength);
        const bool goesBack = jump.direction == LoopDirection::Closest ? distance > _lapLength / 2
                                                                       : jump.direction == LoopDirection::Backward;
        distance -= goesBack && distance > 0 ? _lapLength : 0;
    }
    _jump = StartLastingRoutine(Travel(distance, jump));
}

void RecycledScroller::SetLoops(bool loops) {
    _loops = loops;
    _needsReload = true;
}

void RecycledScroller::OnLateUpdate() {
    if (_needsReload) {
        ReloadData();
    }
    if (_sizes.IsEmpty()) {
        return;
    }
    StayInMiddleLap();
    UpdateCells();
    if (const float position = ScrollPosition(); position != std::exchange(_lastPosition, position)) {
        scrolled.Invoke(position);
    }
}

int RecycledScroller::DataIndexOf(int cellIndex) const {
    // StartDataIndex gets here with an empty list too, where the remainder would divide by zero.
    return _sizes.IsEmpty() ? cellIndex : cellIndex % NumberOfCells();
}

float RecycledScroller::StartOfCell(int cellIndex) const {
    // Needs at least one item. Three items of 100 with a spacing of 10 make a lap of 330, so with
    // a padding of 20 cell 4 is item 1 of lap 1 and starts at 20 + 330 + 110 = 460.
    const int lap = cellIndex / NumberOfCells();
    return (IsVertical() ? _padding.top : _padding.left) + lap * _lapLength + _starts[DataIndexOf(cellIndex)];
}

float RecycledScroller::EndOfCell(int cellIndex) const {
    return StartOfCell(cellIndex) + _sizes[DataIndexOf(cellIndex)];
}

/// One past the last cell when there is none.
int RecycledScroller::FirstCellEndingAfter(float position) const {
    // Halving the range relies on the ends of the cells never decreasing along the list.
    int low = 0;
    int high = CellCount();
    while (low < high) {
        const int middle = (low + high) / 2;
        if (EndOfCell(middle) > position) {
            high = middle;
        } else {
            low = middle + 1;
        }
    }
    return low;
}

Vec2 RecycledScroller::ContentOffsetFor(float position) const {
    // Content moves up to show what lies below, and left to show what lies to the right.
    return IsVertical() ? Vec2(0, position) : Vec2(-position, 0);
}

void RecycledScroller::MeasureItems() {
    _sizes.Clear();
    _starts.Clear();
    _lapLength = 0;
    const int count = _delegate ? _delegate->GetNumberOfCells(*this) : 0;
    for (int index = 0; index < count; ++index) {
        _sizes.Add(std::max(0.0f, _delegate->GetCellViewSize(*this, index)));
        _starts.Add(_lapLength);
        // The spacing after the last item belongs to the lap, so that laps join with the usual
        // gap. SizeContent takes off the one at the very end.
        _lapLength += _sizes.Last() + _spacing;
    }
    const float reach = ViewSize() + std::max(_lookAhead.x, _lookAhead.y);
    // Enough laps to cover the view and the larger look-ahead, plus one to spare: a reach of 900
    // with laps of 400 gives 3 + 1 = 4 on each side. Zero laps means that the list does not loop.
    _lapsEachSide = _loops && _lapLength > 0 ? Clamp(CeilToInt(reach / _lapLength), 0, MostLapsEachSide) + 1 : 0;
}

void RecycledScroller::SizeContent() {
    const float cells = _sizes.IsEmpty() ? 0 : (2 * _lapsEachSide + 1) * _lapLength - _spacing;
    Vec2 size(0);
    size[Axis()] = cells + _padding.Total()[Axis()];

    RectTransform& content = Content();
    // The content stretches across the scrolling direction and is pinned at its start, so the size
    // delta is its full length along the axis and adds only padding across it.
    content.SetAnchors(IsVertical() ? Vec2(0, 1) : Vec2(0, 0), IsVertical() ? Vec2(1, 1) : Vec2(0, 1));
    content.SetPivot({0, 1});
    content.SetSizeDelta(size);
    GetScrollRect().ShiftContent(-content.AnchoredPosition());
}

/// Moves a list that loops by whole laps, cells and all, which nobody can see.
void RecycledScroller::StayInMiddleLap() {
    // With 2 laps of 1000 on each side, position 3200 lies in lap 3, so everything moves by -1 lap
    // to 2200.
    const int laps = _lapsEachSide > 0 ? _lapsEachSide - FloorToInt(ScrollPosition() / _lapLength) : 0;
    if (laps == 0) {
        return;
    }
    GetScrollRect().ShiftContent(ContentOffsetFor(laps * _lapLength));
    for (const Ref<ScrollerCellView>& cell : _activeCells) {
        RectTransform& rect = cell->GetRectTransform();
        // Each cell moves against the content by the same distance and takes its index in the new
        // lap, so it stays put on screen and UpdateCells need not replace it.
        rect.SetAnchoredPosition(rect.AnchoredPosition() - ContentOffsetFor(laps * _lapLength));
        cell->_cellIndex += laps * NumberOfCells();
    }
}

void RecycledScroller::UpdateCells() {
    if (!_delegate || _sizes.IsEmpty() || _isUpdatingCells) {
        return;
    }
    const float viewEnd = ScrollPosition() + ViewSize() + _lookAhead.y;
    const int first = FirstCellEndingAfter(ScrollPosition() - _lookAhead.x);
    int end = first;
    while (end < CellCount() && StartOfCell(end) < viewEnd) {
        ++end;
    }

    // A listener that scrolls is served in the next frame, not in the middle of this.
    _isUpdatingCells = true;
    Guarded("scroller", [&] { KeepCells(first, end); });
    _isUpdatingCells = false;
}

// Keeps the active cells an unbroken run of indices, from first up to but not including end. Going
// from cells 3 to 7 to the range 5 to 10 recycles 3 and 4, then shows 8 and 9. Trimming comes
// before growing so that the freed cells can be used again.
void RecycledScroller::KeepCells(int first, int end) {
    while (!_activeCells.IsEmpty() && StartCellViewIndex() < first) {
        Recycle(0);
    }
    while (!_activeCells.IsEmpty() && EndCellViewIndex() >= end) {
        Recycle(_activeCells.Count() - 1);
    }
    // After a long jump no cell may be left, and the loops below need one to extend from.
    if (_activeCells.IsEmpty() && first < end) {
        Show(first, 0);
    }
    while (!_activeCells.IsEmpty() && StartCellViewIndex() > first) {
        Show(StartCellViewIndex() - 1, 0);
    }
    while (!_activeCells.IsEmpty() && EndCellViewIndex() + 1 < end) {
        Show(EndCellViewIndex() + 1, _activeCells.Count());
    }
}

void RecycledScroller::Show(int cellIndex, int place) {
    const int dataIndex = DataIndexOf(cellIndex);
    const Ref<ScrollerCellView> cell = _delegate->GetCellView(*this, dataIndex, cellIndex);
    cell->_dataIndex = dataIndex;
    cell->_cellIndex = cellIndex;
    cell->_isInUse = true;
    _activeCells.Insert(place, cell);

    RectTransform& rect = cell->GetRectTransform();
    rect.Stretch();
    rect.SetOffsetMin(_padding.Min());
    rect.SetOffsetMax(-_padding.Max());
    // Comes after the offsets, which set the padding on all sides, to place the cell along the
    // scrolling axis. StartOfCell already includes the leading padding.
    rect.Arrange(Axis(), StartOfCell(cellIndex), _sizes[dataIndex]);
    // Cells join only at either end of the run, so the order of the siblings follows that of the
    // list.
    if (place == 0) {
        cell->GetNode().SetAsFirstSibling();
    } else {
        cell->GetNode().SetAsLastSibling();
    }
    cellViewVisibilityChanged.Invoke(*cell);
}

void RecycledScroller::Recycle(int place) {
    const Ref<ScrollerCellView> cell = _activeCells.TakeAt(place);
    // Listeners are told while the cell is still active and marked as in use, though it has
    // already left the active list.
    cellViewWillRecycle.Invoke(*cell);
    cell->_isInUse = false;
    cell->GetNode().SetActive(false);
    _spareCells.Add(cell);
    cellViewVisibilityChanged.Invoke(*cell);
}

Ref<ScrollerCellView> RecycledScroller::TakeCell(ScrollerCellView& cellTemplate) {
    // Spare cells of several templates share one list, so a cell is reused only for the template
    // it was made from.
    const int spare =
        _spareCells.FindIndex([&](const Ref<ScrollerCellView>& cell) { return cell->_template == &cellTemplate; });
    const Ref<ScrollerCellView> cell =
        spare >= 0 ? _spareCells.TakeAt(spare) : Instantiate(Ref<ScrollerCellView>(cellTemplate), Content().GetNode());
    cell->_template = cellTemplate;
    cell->GetNode().SetActive(true);
    return cell;
}

// Takes the jump by value, because the coroutine outlives the caller's argument.
Routine RecycledScroller::Travel(float distance, ScrollerJump jump) {
    float travelled = 0;
    for (float elapsed = 0; elapsed < jump.seconds; elapsed += Time::UnscaledDeltaTime()) {
        const float due = distance * EaseInOut(elapsed / jump.seconds);
        // Moves by this frame's share instead of to a fixed position, so a shift by whole laps on
        // the way does not disturb the travel.
        SetScrollPosition(ScrollPosition() + due - std::exchange(travelled, due));
        co_await NextFrame();
        // A drag takes over from the jump, and onComplete is then not called.
        if (IsDragging()) {
            co_return;
        }
    }
    // Covers what the last eased step left over, or the whole distance when the jump takes no
    // time.
    SetScrollPosition(ScrollPosition() + distance - travelled);
    jump.onComplete();
}

} // namespace engine
