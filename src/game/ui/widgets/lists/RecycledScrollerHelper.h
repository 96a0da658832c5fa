#pragma once

#include "engine/ui/controls/RecycledScroller.h"
#include "game/Game.h"

/// Visits the cells that a recycling scroller has in view, and reloads it without losing the player's place.
namespace game::RecycledScrollerHelper {

/// In a list that loops, an index can occur more than once.
List<int> GetActiveDataIndices(const RecycledScroller& scroller);

/// Calls `visit(cell, dataIndex)` for each cell in view that is a `CellView`.
template <class CellView = ScrollerCellView, class Visit>
void ForEachVisibleCellView(const RecycledScroller& scroller, Visit visit) {
    for (const int dataIndex : GetActiveDataIndices(scroller)) {
        if (const Ref<CellView> cell = scroller.GetCellViewAtDataIndex(dataIndex).As<CellView>()) {
            visit(*cell, dataIndex);
        }
    }
}

template <class CellView = ScrollerCellView>
List<Ref<CellView>> GetActiveCellViews(const RecycledScroller& scroller) {
    List<Ref<CellView>> cells;
    ForEachVisibleCellView<CellView>(scroller, [&](CellView& cell, int) { cells.Add(cell); });
    return cells;
}

/// The first item in view stays where it is, whatever changes above it. When it is gone, the end of the list is shown.
void ReloadDataKeepingPosition(RecycledScroller& scroller);

} // namespace game::RecycledScrollerHelper
