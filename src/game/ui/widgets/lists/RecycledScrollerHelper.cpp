/*
 * Maps the scroller's cell positions to data indices, and restores the scroll position around a
 * reload.
 */
#include "game/ui/widgets/lists/RecycledScrollerHelper.h"

namespace game::RecycledScrollerHelper {

List<int> GetActiveDataIndices(const RecycledScroller& scroller) {
    List<int> indices;
    if (scroller.NumberOfCells() == 0) {
        return indices;
    }
    for (int cellIndex = scroller.StartCellViewIndex(); cellIndex <= scroller.EndCellViewIndex(); ++cellIndex) {
        // With 10 cells in a loop, positions 8 to 11 give 8, 9, 0 and 1.
        indices.Add(cellIndex % scroller.NumberOfCells());
    }
    return indices;
}

void ReloadDataKeepingPosition(RecycledScroller& scroller) {
    if (scroller.NumberOfCells() == 0 || !scroller.Delegate()) {
        scroller.ReloadData();
        return;
    }
    const int firstInView = scroller.StartDataIndex();
    // At position 250, with the item starting at 200, the offset is 50; if the item starts at 300
    // after the reload, the position becomes 350.
    const float offsetInItem = scroller.ScrollPosition() - scroller.GetScrollPositionForDataIndex(firstInView);

    scroller.ReloadData();
    const int itemCount = scroller.NumberOfCells();
    if (firstInView < itemCount) {
        scroller.SetScrollPosition(scroller.GetScrollPositionForDataIndex(firstInView) + offsetInItem);
    } else if (itemCount > 0) {
        scroller.JumpToDataIndex(itemCount - 1, {.scrollerOffset = 1, .cellOffset = 1, .usesSpacing = false});
    }
}

} // namespace game::RecycledScrollerHelper
