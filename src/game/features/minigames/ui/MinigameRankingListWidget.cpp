/*
 * Fills a scrolling ranking and keeps one extra row, the pinned one, over the player's place in
 * it. A refresh builds the rows, finds the player's own among them, settles the layout, scrolls
 * and then places the pinned row. Scrolling afterwards repeats just the placing. The models here
 * answer with fixed sample values.
 */
#include "game/features/minigames/ui/MinigameRankingListWidget.h"

#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/layout/Layout.h"
#include "game/features/prizes/ranking/RankingPrizeWidget.h"
#include "game/features/prizes/ui/IPrizeUIModel.h"
#include "game/ui/utils/UIRectUtils.h"

namespace game {

eRankingRank MinigameRankingWidgetUIModel::Rank() const {
    return eRankingRank::GOLD;
}

std::string MinigameRankingWidgetUIModel::UserName() const {
    return "Lucky Duck";
}

List<Ref<IPrizeUIModel>> MinigameRankingWidgetUIModel::Prizes() const {
    return {};
}

List<Ref<IRankingWidgetUIModel>> MinigameRankingListWidgetUIModel::Ranking() const {
    // The row model has no state, so one instance can serve as both entries.
    const Ref<IRankingWidgetUIModel> row = New<MinigameRankingWidgetUIModel>();
    return {row, row};
}

Ref<IRankingWidgetUIModel> MinigameRankingListWidgetUIModel::LocalUserRanking() const {
    return New<MinigameRankingWidgetUIModel>();
}

DESCRIBE(MinigameRankingListWidget) {
    FIELDS(_scrollRect, _localUserTopLimit, _localUserBottomLimit);
    PARTS(_rankingPositionWidgetPool, _localUserRankingWidget);
}

void MinigameRankingListWidget::SetListener(const Ref<IRankingWidgetEventsListener>& listener,
                                            const Ref<IRankingPrizeWidgetEventsListener>& prizeListener) {
    _rankingPositionWidgetPool->SetListeners(listener, prizeListener);
}

void MinigameRankingListWidget::SubscribeToEventsInternal() {
    Listen(_scrollRect->onValueChanged, {this, &MinigameRankingListWidget::PlacePinnedRow});
}

void MinigameRankingListWidget::RefreshInternal() {
    _rankingPositionWidgetPool->ShowWidgets(_model->Ranking());
    // Looked up again after the rows are shown, because an earlier refresh may have left another
    // widget as the player's row. It is null when no row belongs to the player.
    _localUserRanking = _rankingPositionWidgetPool->Widgets().FindOrDefault(
        [](const auto& row) { return row->Model()->IsLocalUser(); });
    ShowModel(*_localUserRankingWidget, _model->LocalUserRanking());
    // The rows have just changed. Their layout must be settled before the scroll position is set
    // and before their places are measured below.
    Layout::Flush();
    _scrollRect->SetVerticalNormalizedPosition(1);
    // Called directly, so the placing does not depend on the line above raising a change event.
    PlacePinnedRow();
}

void MinigameRankingListWidget::PlacePinnedRow() {
    UIRectUtils::InsideViewportVerticalInfo info;
    // The bottom limit is the fallback. It stays when the row is out of view but not past the top.
    Ref<Node> place = _localUserBottomLimit;
    // The null test comes first, so the row is dereferenced and measured only when the list has
    // one.
    if (_localUserRanking &&
        UIRectUtils::IsInsideViewportVertically(*_localUserRanking->RectTransf(), _scrollRect->Viewport(), info,
                                                UIRectUtils::CheckMode::FullyInside)) {
        place = _localUserRanking->GetNode();
    } else if (info.isOutsideFromTop) {
        place = _localUserTopLimit;
    }
    _localUserRankingWidget->GetNode().SetPosition(place->Position());
}

} // namespace game
