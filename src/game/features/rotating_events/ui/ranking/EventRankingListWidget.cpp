/*
 * Shows an event's ranking, with the local player's row repeated in a pool of its own. Arrows tell
 * whether that player's row in the list lies above or below the visible part. Pressing a prize
 * opens a popup filled from the prize source, and releasing it or scrolling hides the popup. Both
 * pools report their presses here.
 */
#include "game/features/rotating_events/ui/ranking/EventRankingListWidget.h"

#include "engine/ui/RectTransform.h"
#include "engine/ui/controls/ScrollRect.h"
#include "game/features/rotating_events/ui/ranking/PrizeInfoPopupWidget.h"
#include "game/ui/utils/UIRectUtils.h"

namespace game {

DESCRIBE(EventRankingListWidget) {
    FIELDS(_scrollRect, _arrowsTop, _arrowsBottom);
    PARTS(_rankingWidgetPool, _localRankingWidgetPool, _prizeInfoPopupWidget);
}

void EventRankingListWidget::SetPrizeInfoSource(IPrizeInfoSource& source) {
    // Must be set before a prize can be pressed, since the press handler reads it without a check.
    _prizeInfoSource = source;
}

void EventRankingListWidget::Show(const Rows& rows, const Ref<IRankingWidgetUIModel>& localRow) {
    ShowRows(rows);
    // Without a local row the pool is given an empty list, which clears one left from an earlier
    // call.
    _localRankingWidgetPool->ShowWidgets(localRow ? Rows{localRow} : Rows());
    // Runs after ShowRows, because the arrows look for the local player among the widgets now in
    // the list.
    RefreshArrows();
}

void EventRankingListWidget::ScrollToTop() {
    _scrollRect->SetVerticalNormalizedPosition(1);
    HidePrizeInfo();
}

void EventRankingListWidget::HidePrizeInfo() {
    _prizeInfoPopupWidget->HideInstantly();
}

void EventRankingListWidget::RefreshArrows() {
    const Ref<RankingWidget> own =
        _rankingWidgetPool->Widgets().FindOrDefault([](const auto& row) { return row->Model()->IsLocalUser(); });
    UIRectUtils::InsideViewportVerticalInfo place;
    // When the local player is not in the list there is nothing to measure, and the arrows follow
    // the initial values of place.
    if (own) {
        // The row's pivot decides, so a row that is partly cut off still counts as visible while
        // its pivot is inside.
        UIRectUtils::IsInsideViewportVertically(*own->RectTransf(), *_scrollRect->GetComponent<RectTransform>(), place,
                                                UIRectUtils::CheckMode::PivotInside);
    }
    _arrowsTop->SetActive(place.isOutsideFromTop);
    _arrowsBottom->SetActive(place.isOutsideFromBottom);
}

void EventRankingListWidget::OnRankingPrizeButtonClickStarted(PrizeWidget& widget) {
    // The popup gets its contents first and is then shown at the node of the pressed prize.
    ShowModel(*_prizeInfoPopupWidget, _prizeInfoSource->GetPrizeInfoModel(widget.Model()));
    _prizeInfoPopupWidget->Show(Ref<Node>(widget.GetNode()));
}

void EventRankingListWidget::OnRankingPrizeButtonClickReleased(PrizeWidget& widget) {
    _prizeInfoPopupWidget->Hide();
}

void EventRankingListWidget::InitializeInternal() {
    // This widget fills both listener roles of each pool, so the separate local row opens the
    // popup like the others.
    _rankingWidgetPool->SetListeners(this, this);
    _localRankingWidgetPool->SetListeners(this, this);
}

void EventRankingListWidget::SubscribeToEventsInternal() {
    Listen(_scrollRect->onValueChanged, {this, &EventRankingListWidget::OnScrolled});
}

void EventRankingListWidget::OnScrolled() {
    RefreshArrows();
    HidePrizeInfo(); // Its prize moves away.
}

// Reuses the widgets on screen when the new rows have the same count and the local player at the
// same index; otherwise the pool lays them out again. With the player at index 1 of 3, new scores
// alone reuse the widgets, while a move to index 2 or a fourth row does not.
void EventRankingListWidget::ShowRows(const Rows& rows) {
    const List<Ref<RankingWidget>>& shown = _rankingWidgetPool->Widgets();
    const auto fits = [](const auto& row, const auto& widget) {
        return row->IsLocalUser() == widget->Model()->IsLocalUser();
    };
    // Given both ends of both ranges, std::equal also returns false for different lengths, so the
    // loop below cannot run past the widgets.
    if (!std::equal(rows.begin(), rows.end(), shown.begin(), shown.end(), fits)) {
        _rankingWidgetPool->ShowWidgets(rows);
        return;
    }
    for (int index = 0; index < rows.Count(); ++index) {
        shown[index]->SetData(rows[index]);
    }
    // The loop only swaps the models; this call makes the widgets show them.
    _rankingWidgetPool->RefreshWidgets();
}

} // namespace game
